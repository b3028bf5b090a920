import type { Database } from './database';

/** Samples kept of each kind of work and provider. */
const RETENTION = 20;

/** How fast earlier runs were, so that the next one can say how long it takes. */
export const throughputOperations = (db: Database) => ({
  saveProcessingMetric(
    type: string,
    provider: string,
    itemsPerSecond: number,
    sampleSize: number,
    model?: string | null,
  ): void {
    db.transaction(() => {
      db.prepare(
        'INSERT INTO processing_metrics (metric_type, provider, throughput, sample_size, model) VALUES (?, ?, ?, ?, ?)',
      ).run(type, provider, itemsPerSecond, sampleSize, model);
      db.prepare(
        `DELETE FROM processing_metrics WHERE id IN (
           SELECT id FROM processing_metrics WHERE metric_type = ? AND provider = ? ORDER BY id DESC LIMIT -1 OFFSET ?)`,
      ).run(type, provider, RETENTION);
    });
  },

  /** The mean over the samples, in which newer ones weigh more; null without a sample. */
  getAverageThroughput(
    type: string,
    provider: string,
    model?: string,
  ): { throughput: number; sampleSize: number } | null {
    const samples = db
      .prepare<{ throughput: number; sample_size: number }>(
        `SELECT throughput, sample_size FROM processing_metrics
         WHERE metric_type = @type AND provider = @provider AND (@model IS NULL OR model = @model) ORDER BY id DESC`,
      )
      .all({ type, provider, model: model || null });
    if (samples.length === 0) return null;
    let weights = 0;
    let weighted = 0;
    let sampleSize = 0;
    for (const [age, sample] of samples.entries()) {
      const weight = samples.length - age;
      weights += weight;
      weighted += weight * sample.throughput;
      sampleSize += sample.sample_size;
    }
    return { throughput: weighted / weights, sampleSize };
  },
});
