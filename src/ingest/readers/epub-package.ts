import { posix } from 'node:path';
import type { Cheerio, CheerioAPI } from 'cheerio';
import type { Element } from 'domhandler';
import { decodeText } from './decode-text';
import type { BookMetadata } from './document-parser';
import type { ZipEntries } from './zip-archive';

interface EpubPackage {
  readonly metadata: BookMetadata;
  /** As declared, such as "en-GB". */
  readonly language?: string;
  /** The documents of the book in reading order, each with its title in the table of contents. */
  readonly spine: readonly { readonly path: string; readonly title?: string }[];
}

/** Reads what an EPUB says about itself. Throws for an archive that is no EPUB or whose documents are encrypted. */
export async function openEpub(entries: ZipEntries): Promise<EpubPackage> {
  const { load } = await import('cheerio');
  const document = (path: string) => load(decodeText(entries.get(path)?.() ?? Buffer.alloc(0)), { xml: true });

  const packagePath = named(document('META-INF/container.xml'), 'rootfile').attr('full-path');
  if (!packagePath || !entries.has(packagePath)) throw new Error('The EPUB archive could not be parsed.');
  const $ = document(packagePath);
  if (!named($, 'package').length) throw new Error('The EPUB archive could not be parsed.');
  const pathOf = (from: string, href = '') => posix.join(posix.dirname(from), decodePath(href.split('#')[0]!));
  const text = (name: string) => named($, name).first().text().trim() || undefined;

  const items = new Map(
    named($, 'item')
      .toArray()
      .map(({ attribs }) => [attribs.id, { attribs, path: pathOf(packagePath, attribs.href) }]),
  );
  const titles = new Map<string, string>();
  const contents = [...items.values()].find(
    ({ attribs }) =>
      attribs.properties?.split(/\s+/).includes('nav') || attribs['media-type'] === 'application/x-dtbncx+xml',
  );
  if (contents) {
    for (const { id, href, title } of tableOfContents(document(contents.path))) {
      for (const key of [id, href && pathOf(contents.path, href)]) {
        if (key && !titles.get(key)) titles.set(key, title); // further entries are sections of the same document
      }
    }
  }
  const spine = named($, 'itemref')
    .toArray()
    .map(({ attribs: { idref = '' } }) => {
      const path = items.get(idref)?.path ?? '';
      return { path, title: titles.get(idref) || titles.get(path) || undefined };
    });

  const encrypted = named(document('META-INF/encryption.xml'), 'CipherReference').toArray();
  if (encrypted.some(({ attribs }) => spine.some(({ path }) => path === decodePath(attribs.URI ?? '')))) {
    throw new Error('This book is protected against copying and cannot be read. Add a copy without protection.');
  }
  return {
    metadata: {
      title: text('title'),
      author: text('creator'),
      publisher: text('publisher'),
      description: text('description'),
    },
    language: text('language'),
    spine,
  };
}

/** The elements of a name, whatever prefix stands before it. */
const named = ($: CheerioAPI, name: string): Cheerio<Element> =>
  $<Element, string>('*').filter((_, element) => element.name.replace(/^.*:/, '') === name);

function tableOfContents($: CheerioAPI) {
  const points = named($, 'navPoint').toArray();
  if (points.length) {
    return points.map((point) => ({
      id: point.attribs.id,
      href: $(point).children('content').attr('src'),
      title: oneLine($(point).children('navLabel').text()),
    }));
  }
  const navs = $('nav');
  const contents = navs.filter((_, { attribs }) => attribs['epub:type']?.includes('toc') ?? false);
  const links = (contents.length ? contents : navs).first().find('li > a').toArray();
  return links.map((link) => ({ id: link.attribs.id, href: link.attribs.href, title: oneLine($(link).text()) }));
}

const oneLine = (text: string): string => text.trim().replace(/\s+/g, ' ');

function decodePath(href: string): string {
  try {
    return decodeURIComponent(href);
  } catch {
    return href;
  }
}
