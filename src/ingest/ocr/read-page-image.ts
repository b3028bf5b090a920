import sharp from 'sharp';
import { type ScoredQuality, scoreTesseractPage } from '../../shared/page-quality';
import { joinSplitWords } from '../readers/join-split-words';
import type { RecognizedLine, TesseractWorker } from './tesseract-worker';
import { type Box, findUnreadText } from './unread-text';

/** What is read with less is no text: a part of a picture, or a page that lies upside down. */
const leastConfidence = 70;
/** Only a map or a plan has more of them. */
const mostAreas = 12;
/** How much surer of its words the engine must be on a page that was turned upside down. */
const clearlySurer = 20;
/** A page of which more of the text stays unread is not a good one. */
const mostUnread = 0.1;
/** The engine takes an "@" for it now and then, and no rule would know the address. */
const misreadAt = /(?<=[\p{L}\p{N}])[©®]{1,2} ?(?=[\p{L}\p{N}-]+\.\p{L})/gu;
/** So it does for the "ć" of a name in a text of another language: a sign would end the name. */
const misreadC = /(?<=\p{L}{3})¢/gu;

interface ReadImage {
  readonly text: string;
  readonly quality: ScoredQuality;
}

/** Reads a page that may lie a little crooked or upside down, be shaded, or hold text in coloured boxes. */
export async function readPageImage(worker: TesseractWorker, image: Buffer): Promise<ReadImage> {
  const asItLies = await readUpright(worker, image);
  const { pageScore, meanConfidence } = asItLies.quality;
  if (pageScore !== 'unreadable' || meanConfidence >= leastConfidence || asItLies.isBlank) return asItLies;
  const upsideDown = await readUpright(worker, await sharp(image).rotate(180).png({ compressionLevel: 1 }).toBuffer());
  const gain = upsideDown.quality.meanConfidence - meanConfidence;
  return gain >= clearlySurer ? upsideDown : asItLies;
}

/**
 * No single way to tell ink from paper sees all text: thin letters fade where each dot is compared with those around it.
 * So the page is read once more when much was missed, and each box that is still missing by itself.
 */
async function readUpright(worker: TesseractWorker, image: Buffer): Promise<ReadImage & { isBlank: boolean }> {
  const first = await readWhole(worker, image, { evenLight: false });
  const isMissing = first.unread.share > mostUnread || first.lines.length === 0;
  const second = isMissing && (await readWhole(worker, image, { evenLight: true }));
  const isBetter = second && second.lines.length > 0 && second.unread.share <= first.unread.share;
  const { lines, page, unread: missing } = isBetter ? second : first;
  let unread = missing;
  const all = [...lines];
  for (const area of unread.areas.slice(0, mostAreas)) {
    const found = await readArea(worker, page, area);
    insertLines(
      all,
      found.filter(({ bbox }) => !lines.some((line) => isSameLine(line.bbox, bbox))),
    );
  }
  if (all.length > lines.length) unread = await findUnreadText(page, places(all));
  const written = all.map((line) => (line.startsParagraph ? '\n\n' : '\n') + line.text.trim()).join('');
  const text = joinSplitWords(written.trim()).replace(misreadAt, '@').replace(misreadC, 'ć');
  const quality = scoreTesseractPage(
    text,
    all.flatMap(({ words }) => words),
  );
  const isGood = quality.pageScore === 'good' && unread.share <= mostUnread;
  const pageScore = quality.pageScore === 'good' && !isGood ? 'poor' : quality.pageScore;
  return { text, quality: { ...quality, pageScore }, isBlank: all.length === 0 && unread.share === 0 };
}

async function readWhole(worker: TesseractWorker, image: Buffer, light: { readonly evenLight: boolean }) {
  const { lines, rotateRadians } = await worker.recognize(image, { ...light, mayBeCrooked: true });
  const page = rotateRadians ? await turn(image, rotateRadians) : image;
  return { lines, page, unread: await findUnreadText(page, places(lines)) };
}

const places = (lines: readonly RecognizedLine[]) => lines.map(({ bbox }) => bbox);

const isSameLine = (a: Box, b: Box): boolean => {
  const middle = (b.y0 + b.y1) / 2;
  return a.y0 < middle && a.y1 > middle && a.x0 < b.x1 && a.x1 > b.x0;
};

/** The page as it was read: turned about its middle, and as large as before. */
async function turn(image: Buffer, radians: number): Promise<Buffer> {
  const { width, height } = await sharp(image).metadata();
  const { data, info } = await sharp(image)
    .rotate((radians * 180) / Math.PI, { background: 'white' })
    .png({ compressionLevel: 1 })
    .toBuffer({ resolveWithObject: true });
  // A photograph may be taken for a page that lies far askew, and becomes narrower or lower then.
  const [wider, higher] = [info.width - width, info.height - height];
  return sharp(data)
    .extract({
      left: Math.max(0, wider) >> 1,
      top: Math.max(0, higher) >> 1,
      width: Math.min(width, info.width),
      height: Math.min(height, info.height),
    })
    .extend({ right: Math.max(0, -wider), bottom: Math.max(0, -higher), background: 'white' })
    .png({ compressionLevel: 1 })
    .toBuffer();
}

async function readArea(worker: TesseractWorker, page: Buffer, { x0, y0, x1, y1 }: Box): Promise<RecognizedLine[]> {
  const area = await sharp(page)
    .extract({ left: x0, top: y0, width: x1 - x0, height: y1 - y0 })
    .png({ compressionLevel: 1 })
    .toBuffer();
  const { lines } = await worker.recognize(area, { evenLight: true, mayBeCrooked: false });
  const place = <T extends { readonly bbox: Box }>(part: T): T => {
    const { bbox } = part;
    return { ...part, bbox: { x0: bbox.x0 + x0, y0: bbox.y0 + y0, x1: bbox.x1 + x0, y1: bbox.y1 + y0 } };
  };
  return lines
    .map((line) => place({ ...line, words: line.words.map(place) }))
    .filter(
      ({ words }) => words.reduce((sum, { confidence }) => sum + confidence, 0) >= leastConfidence * words.length,
    );
}

/** Puts lines in front of the first one that stands below them. */
function insertLines(lines: RecognizedLine[], [first, ...others]: readonly RecognizedLine[]): void {
  if (!first) return;
  const isBelow = ({ bbox }: RecognizedLine) =>
    bbox.y0 >= first.bbox.y0 && bbox.x0 < first.bbox.x1 && bbox.x1 > first.bbox.x0;
  const next = lines.findIndex(isBelow);
  const at = next < 0 ? lines.length : next;
  lines.splice(at, 0, { ...first, startsParagraph: true }, ...others);
  const behind = lines[at + others.length + 1];
  if (behind) lines[at + others.length + 1] = { ...behind, startsParagraph: true };
}
