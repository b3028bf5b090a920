/*
 * Turns a filled-in feedback form into the blocks and the coloured footer of a chat message. The
 * type picks both a title with its colour and a function that lays out the answers. Offered
 * choices pass through a strict pattern, while free text is sanitized and shortened, so the two
 * kinds of answer must not be swapped. The facts about the app come last, if given.
 */
import type { FeedbackContext, FeedbackSubmission } from '../../shared/app';
import { sanitizeLogText } from '../../shared/logging/sanitize';
import { context, divider, fields, header, type SlackBlock, section } from './slack-blocks';

export interface FeedbackMessage {
  readonly blocks: readonly SlackBlock[];
  readonly attachments: readonly { readonly color: string; readonly footer: string }[];
}

type FeedbackType = FeedbackSubmission['type'];
type FormData = FeedbackSubmission['data'];

/**
 * Needs the same keys as forms, since buildFeedbackMessage looks up both by type.
 */
const looks: Readonly<Record<FeedbackType, { title: string; color: string }>> = {
  bug: { title: ':bug: Bug Report', color: '#d9534f' },
  feature: { title: ':bulb: Feature Request', color: '#4488ff' },
  nps: { title: ':star: Rating', color: '#e0a800' },
  usage: { title: ':bar_chart: Usage Insights', color: '#5cb85c' },
};

const forms: Readonly<Record<FeedbackType, (data: FormData) => readonly SlackBlock[]>> = {
  bug: ({ severity, area, summary, description }) => [
    fields(choice('Severity', severity), choice('Area', area)),
    ...freeText('Summary', summary),
    ...freeText('Description', description, 500),
  ],
  feature: ({ priority, category, title, description, useCase, wouldPay }) => [
    fields(choice('Priority', priority), choice('Category', category)),
    ...freeText('Title', title),
    ...freeText('Description', description, 500),
    ...freeText('Use Case', useCase, 300),
    ...(wouldPay ? [context('Would upgrade or pay for this feature')] : []),
  ],
  // A score that is not a finite number counts as 0. That includes the text "9", as
  // Number.isFinite does not convert.
  nps: ({ score, likeMost, improve }) => [
    section(`*Score:* ${scoreText(Number.isFinite(score) ? Number(score) : 0)}`),
    ...freeText('Likes most', likeMost, 300),
    ...freeText('Could be improved', improve, 300),
  ],
  // Content types that are not a list leave their section out, and a list counts up to its tenth
  // item.
  usage: ({ primaryUse, frequency, contentTypes, comments }) => [
    fields(choice('Primary Use', primaryUse), choice('Frequency', frequency)),
    ...(Array.isArray(contentTypes) ? [section(choice('Content Types', ...contentTypes.slice(0, 10)))] : []),
    ...freeText('Comments', comments, 300),
  ],
};

/** The message of a filled-in form, without the paths, addresses and long numbers in it. */
export function buildFeedbackMessage(type: FeedbackType, data: FormData, facts?: FeedbackContext): FeedbackMessage {
  const { title, color } = looks[type];
  // Without facts the divider goes too, so the message does not end in an empty rule.
  const blocks = [header(title), ...forms[type](data), ...(facts ? [divider, context(factsLine(facts))] : [])];
  return { blocks, attachments: [{ color, footer: `Sent from Quorvan, ${new Date().toISOString()}` }] };
}

/** A word that a form offers, and nothing that somebody could have written. */
const safeLabel = (value: unknown): string =>
  typeof value === 'string' && /^[A-Za-z][A-Za-z0-9_-]{0,31}$/.test(value) ? value : 'Unknown';

/**
 * An answer that does not fit the pattern still shows up, as "Unknown": "two words" has a blank,
 * and 40 letters pass the limit of 32.
 */
const choice = (label: string, ...values: readonly unknown[]): string =>
  `*${label}:*\n${values.map(safeLabel).join(', ')}`;

/**
 * Sanitizing comes before the cut, as half a path or number might no longer be recognized. The
 * length thus counts the replaced text, and without one the whole text stays. An empty answer
 * yields no block at all.
 */
const freeText = (label: string, value: unknown, length?: number): readonly SlackBlock[] =>
  value ? [section(`*${label}:*\n${sanitizeLogText(value).replaceAll('<path>', '[PATH]').slice(0, length)}`)] : [];

/**
 * 9 and above grins, 7 and 8 smile, and 6 or less is disappointed.
 */
const scoreText = (score: number): string =>
  `${score} of 10 ${score >= 9 ? ':grinning:' : score >= 7 ? ':slightly_smiling_face:' : ':disappointed:'}`;

const factsLine = ({ appVersion, platform, ocrProvider }: FeedbackContext): string =>
  [`*Quorvan ${appVersion}*`, platform, ...(ocrProvider ? [`${ocrProvider} OCR`] : [])].join(' | ');
