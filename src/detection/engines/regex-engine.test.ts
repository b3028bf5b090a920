import { expect, it } from 'vitest';
import { RegexEngine } from './regex-engine';

it('finds contact data and national numbers with right offsets', async () => {
  const text = '😀 é Kontakt: jan@example.com, tel. 601 202 303, PESEL 44051401359';
  const spans = await new RegexEngine().detect(text);
  expect(spans.map(({ start, end, label }) => [text.slice(start, end), label])).toEqual([
    ['jan@example.com', 'private_email'],
    ['601 202 303', 'private_phone'],
    ['44051401359', 'private_id'],
  ]);
});
