/*
 * Runs the estimator on a fake clock, so that pages take exactly the time given and the results
 * can be compared as exact numbers. The tests differ in what it knows beforehand: a built-in
 * value, a measurement from earlier runs, or nothing.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { EtaEstimator } from './eta-estimator';

beforeEach(() => {
  vi.useFakeTimers();
});
afterEach(() => {
  vi.useRealTimers();
});

/**
 * Reads pages one after another, each taking its number of milliseconds. Indexes start from 0
 * again in each call.
 */
function read(estimator: EtaEstimator, ...durations: readonly number[]): void {
  for (const [index, duration] of durations.entries()) {
    estimator.startItem(index);
    vi.advanceTimersByTime(duration);
    estimator.completeItem(index);
  }
}

it('starts from a built-in value and leaves out the page for which the model loads', () => {
  // Throughput is in pages per second: 10 pages at 0.0025 take 4,000 seconds.
  const estimator = new EtaEstimator(10, null, 'ollama');
  expect(estimator.getETAInfo()).toEqual({
    elapsedMs: 0,
    etaMs: 4_000_000,
    throughput: 0.0025,
    calibrated: true,
    roughEstimate: true,
  });
  read(estimator, 60_000);
  // The built-in value weighs as much as the one page read so far.
  expect(estimator.getETAInfo()).toMatchObject({ throughput: (0.0025 + 1 / 60) / 2, roughEstimate: false });
  read(estimator, 10_000);
  // Only the 10 seconds of the second page count towards the speed, yet the sample size includes
  // both pages.
  expect(estimator.getFinalThroughput()).toEqual({ throughput: 0.1, sampleSize: 2 });
});

it('weighs what earlier runs took against this one', () => {
  const estimator = new EtaEstimator(10, { throughput: 0.5, sampleSize: 4 }, 'tesseract');
  expect(estimator.getETAInfo().roughEstimate).toBe(false);
  read(estimator, 1000, 1000);
  // Four earlier samples at 0.5 and two new ones at 1 page per second give about 0.67.
  expect(estimator.getETAInfo().throughput).toBeCloseTo((4 * 0.5 + 2 * 1) / 6);
});

it('estimates nothing from nothing', () => {
  const estimator = new EtaEstimator(3);
  expect(estimator.getETAInfo()).toMatchObject({ etaMs: null, throughput: null, calibrated: false });
  read(estimator, 2000);
  // One page took 2 seconds and two are left, hence 4.
  expect(estimator.getETAInfo()).toMatchObject({ etaMs: 4000, calibrated: true, elapsedMs: 2000 });
});
