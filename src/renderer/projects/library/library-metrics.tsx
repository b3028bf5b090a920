/*
 * Asks the main process for the totals of the library and shows them as a list of labelled
 * numbers, written for the current language.
 */
import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import type { AggregateMetrics } from '../../../shared/project';
import { withLatinDigits } from '../../shell/language/format';
import { useProjectList } from '../../shell/services/project-list';

/**
 * The names are keys of the metrics, and the constant types let the compiler check both them and
 * the labels.
 */
const figures = [
  { name: 'totalProjects', label: 'home.metricProjects' },
  { name: 'processedPages', label: 'home.metricPages' },
  { name: 'redactedSpans', label: 'home.metricAudio' },
] as const;

/** What the library holds, in three figures. */
export function LibraryMetrics() {
  const { t, i18n } = useTranslation();
  const { projects } = useProjectList();
  // Undefined until the first answer, which shows as 0. A later failure leaves the earlier figures
  // in place.
  const [metrics, setMetrics] = useState<AggregateMetrics>();
  // biome-ignore lint/correctness/useExhaustiveDependencies: the figures change with the list
  useEffect(() => {
    // Asked again only when the number of projects changes, not when a project in the list does.
    window.quorvan.project
      .aggregateMetrics()
      .then(setMetrics, (error) => console.error('Failed to load library metrics:', error));
  }, [projects.length]);
  return (
    <dl className="flex flex-wrap gap-x-12 gap-y-4">
      {figures.map(({ name, label }) => (
        <div key={name} className="flex flex-col-reverse">
          <dt className="text-sm text-ink-3">{t(label)}</dt>
          <dd className="text-xl font-semibold tabular-nums">
            {(metrics?.[name] ?? 0).toLocaleString(withLatinDigits(i18n.language))}
          </dd>
        </div>
      ))}
    </dl>
  );
}
