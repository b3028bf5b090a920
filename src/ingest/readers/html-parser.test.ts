import { expect, it } from 'vitest';
import { extractFromHtml } from './html-parser';

it.each([
  [
    'text between blocks',
    'Dear all,<br>hello <i>there</i><p>One</p>5',
    'Dear all,\nhello [italic]there[/italic]\n\nOne\n\n5',
  ],
  ['nested lists', '<ul><li>a<ul><li>b</li></ul>c</li><li>d</li></ul>', 'a\nb\nc\nd'],
  ['preformatted text', '<pre>  a\n\n\n\n  b</pre><p>c <code>d  e</code></p>', '  a\n\n\n\n  b\n\nc d  e'],
  ['tables', '<table><tr><td><p>a</p></td><td><p>b</p><p>c</p></td></tr><tr><td>d</td></tr></table>', 'a | b\nc\nd'],
  [
    'lines that only the source breaks',
    '<p>Ms Anna\n  Thornbury, 17 Mill\nLane</p>',
    'Ms Anna Thornbury, 17 Mill Lane',
  ],
  ['quotations', '<blockquote><p>a</p><p>b</p></blockquote>', '[quote]a\nb[/quote]'],
  ['emphasis that is empty or crosses blocks', '<b></b><div><b>a<p>b</p></b></div>', '[bold]a\nb\n[/bold]'],
  ['no scripts and comments', 'a<script>x</script><style>x</style><!-- x -->', 'a'],
  ['words that may be broken', '<p>Ko&shy;wal&shy;ski</p>', 'Kowalski'],
  ['deep nesting', `${'<div>'.repeat(2000)}a`, 'a'],
  ['private-use letters', '<p>\uE000\uE001 <code>\uF8FE</code></p>', '\uE000\uE001 \uF8FE'],
  ['headings', '<h1><b>A</b><br>B</h1><h2>C</h2><div><h1>D</h1></div>', '## A B\n## C\nD'],
])('reads %s', async (_, html, text) => {
  expect((await extractFromHtml(html)).text).toBe(text);
});

it('says what to do with a page that is nested without end', async () => {
  await expect(extractFromHtml(`${'<i>'.repeat(20_000)}a`)).rejects.toThrow('Save it as a PDF');
});

it('begins chapters at headings and tells equal titles apart', async () => {
  const { chapters } = await extractFromHtml('a<h1>One</h1><p>b</p><h2>Two</h2><h3>one</h3>');
  expect(chapters).toEqual([
    { title: 'One', level: 1, pageStart: 3, pageEnd: 5, ordinal: 1 },
    { title: 'Two', level: 2, pageStart: 6, pageEnd: 6, ordinal: 1 },
    { title: 'one', level: 2, pageStart: 7, pageEnd: 7, ordinal: 2 },
  ]);
});

it('leaves out the emphasis when asked to', async () => {
  const { text } = await extractFromHtml('<b>a</b>', { emphasisMarkers: false });
  expect(text).toBe('a');
});
