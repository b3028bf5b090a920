/*
 * Loads a ZIP archive into memory and checks its whole structure before any entry is handed out.
 * The end record leads to the central directory, whose entries lead to the local headers and data,
 * and these parts must agree with each other. Every entry is unpacked once during the check, but
 * what the caller gets are functions that unpack on demand from the same buffer. A failed check
 * throws, so there is no partial result.
 */
import { open } from 'node:fs/promises';
import { inflateRawSync } from 'node:zlib';
import { SecurityError } from '../../shared/node/guards';

const mebibyte = 1024 * 1024;
const zipArchiveLimits = {
  archive: 128 * mebibyte,
  entry: 16 * mebibyte,
  expanded: 256 * mebibyte,
  entries: 10_000,
} as const;

/** Nobody reads these, so they may be larger than other entries. */
const isPicture = (name: string): boolean => /\.(?:png|jpe?g|gif|bmp|tiff?|emf|wmf|webp|heic|svg)$/i.test(name);

/**
 * Signatures as little-endian numbers: the bytes "PK", 5, 6 read as 0x06054b50.
 */
const endRecord = 0x06054b50;
const zip64Records = [0x07064b50, 0x06064b50];
const centralHeader = 0x02014b50;
const localHeader = 0x04034b50;

/** What reads each entry, by its name. */
export type ZipEntries = ReadonlyMap<string, () => Buffer>;

/**
 * Being an assertion, it also narrows types for the compiler, as `inflate` needs for its result.
 */
function check(condition: boolean): asserts condition {
  if (!condition) {
    throw new SecurityError(
      'This file is damaged, or its contents are too large to be opened safely. Save it anew and add the new copy.',
      'UNSAFE_ARCHIVE',
    );
  }
}

/** Word stores a document in this older kind of file when it has a password, and stored all documents so before 2007. */
const olderFile = Buffer.from('D0CF11E0A1B11AE1', 'hex');
export const isOlderFile = (bytes: Buffer): boolean => bytes.subarray(0, olderFile.length).equals(olderFile);

const locked = 'This document is locked with a password. Save a copy without the password and add that one.';

/**
 * Must run before the ZIP checks, which would call such a file damaged instead of telling the user
 * what to do. The name of the encrypted stream is stored in UTF-16 in these files.
 */
function checkKind(bytes: Buffer): void {
  if (!isOlderFile(bytes)) return;
  throw new Error(
    bytes.includes(Buffer.from('EncryptedPackage', 'utf16le'))
      ? locked
      : 'This is a document of an older version of Word. Save it as DOCX and add the new file.',
  );
}

/** Reads a ZIP archive (a DOCX or EPUB file) that passes `validateZipArchive`. */
export async function readZipArchive(path: string): Promise<ZipEntries> {
  const file = await open(path);
  try {
    // A folder or device counts as empty and so fails the size check below, which also comes
    // before memory is taken for the bytes.
    const { size } = await file.stat().then((stats) => (stats.isFile() ? stats : { size: 0 }));
    check(size >= 22 && size <= zipArchiveLimits.archive);
    const bytes = Buffer.alloc(size);
    // One read may give fewer bytes than asked for. None at all means that the file has shrunk
    // since its size was taken, and without the check the loop would never end.
    for (let filled = 0; filled < size; ) {
      const { bytesRead } = await file.read(bytes, filled);
      check(bytesRead > 0);
      filled += bytesRead;
    }
    checkKind(bytes);
    return validateZipArchive(bytes);
  } finally {
    await file.close();
  }
}

/**
 * Answers the entries of an archive, or throws "UNSAFE_ARCHIVE": for one that any two programs could read differently,
 * that lies about its sizes, or that unpacks to more than the limits.
 */
export function validateZipArchive(bytes: Buffer): ZipEntries {
  // An end record without a comment takes 22 bytes, so nothing shorter can be an archive, and the
  // search below starts at 0 or later.
  check(bytes.length >= 22 && bytes.length <= zipArchiveLimits.archive);
  const end = findEndRecord(bytes);
  const count = bytes.readUInt16LE(end + 10);
  check(bytes.readUInt16LE(end + 4) === 0 && bytes.readUInt16LE(end + 6) === 0);
  check(bytes.readUInt16LE(end + 8) === count && count <= zipArchiveLimits.entries);
  const directory = bytes.readUInt32LE(end + 16);
  // The directory has to end exactly where the end record begins, with no bytes between them.
  check(directory + bytes.readUInt32LE(end + 12) === end);

  const entries = new Map<string, () => Buffer>();
  let position = directory;
  let expanded = 0;
  let compressed = 0;
  for (let index = 0; index < count; index++) {
    const entry = readEntry(bytes, position, directory, end);
    // A second entry of the same name would silently replace the first in the map.
    check(!entries.has(entry.name));
    entries.set(entry.name, entry.read);
    expanded += entry.size;
    compressed += entry.compressedSize;
    // The sums matter because entries may share the same data: each could pass alone while
    // together they claim far more than the file holds. Checking before the read below means that
    // nothing is unpacked beyond the total limit.
    check(expanded <= zipArchiveLimits.expanded && compressed <= zipArchiveLimits.archive);
    // Unpacks the entry just to compare its real length with the declared one. The result is
    // dropped, so a later read unpacks it again.
    check(entry.read().length === entry.size);
    position = entry.next;
  }
  // Bytes left over would mean that the directory holds more than the count says.
  check(position === end);
  return entries;
}

function findEndRecord(bytes: Buffer): number {
  let end = bytes.length - 22;
  // A comment has at most 65,535 bytes, which with the 22 of the record makes 65,557.
  const first = Math.max(0, bytes.length - 65_557);
  // The signature alone could occur by chance in a comment, so the comment's length must also
  // reach exactly to the end of the file.
  const isEnd = () => bytes.readUInt32LE(end) === endRecord && end + 22 + bytes.readUInt16LE(end + 20) === bytes.length;
  while (end >= first && !isEnd()) end--;
  check(end >= first);
  // Starts 20 bytes early, the length of the ZIP64 locator that would stand right before the end
  // record. From there to the end of the file no other end mark may occur, as another program
  // might choose that one.
  for (let offset = Math.max(0, end - 20); offset <= bytes.length - 4; offset++) {
    const value = bytes.readUInt32LE(offset);
    check(offset === end || (value !== endRecord && !zip64Records.includes(value)));
  }
  return end;
}

function readEntry(bytes: Buffer, position: number, directory: number, end: number) {
  check(position + 46 <= end && bytes.readUInt32LE(position) === centralHeader);
  const field = (offset: number) => bytes.readUInt16LE(position + offset);
  const [flags, method] = [field(8), field(10)];
  const [compressedSize, size] = [bytes.readUInt32LE(position + 20), bytes.readUInt32LE(position + 24)];
  const nameLength = field(28);
  // The fixed part of 46 bytes is followed by the name, the extra field and the comment, whose
  // lengths are added here.
  const next = position + 46 + nameLength + field(30) + field(32);
  check(next <= end && nameLength > 0 && field(34) === 0);
  // Bit 0 marks encryption. It is checked before method and sizes, so the user learns of the
  // password first.
  if (flags & 1) throw new SecurityError(locked, 'UNSAFE_ARCHIVE');
  // 0 is stored as is, 8 is deflated.
  check(method === 0 || method === 8);
  const name = bytes.toString('utf8', position + 46, position + 46 + nameLength);
  check((size <= zipArchiveLimits.entry || isPicture(name)) && compressedSize <= zipArchiveLimits.archive);

  const local = bytes.readUInt32LE(position + 42);
  check(local + 30 <= directory && bytes.readUInt32LE(local) === localHeader);
  check(bytes.readUInt16LE(local + 6) === flags && bytes.readUInt16LE(local + 8) === method);
  // The lengths of name and extra field come from the local header here, since its extra field may
  // differ from that of the directory.
  const start = local + 30 + bytes.readUInt16LE(local + 26) + bytes.readUInt16LE(local + 28);
  check(start + compressedSize <= directory);
  check(method === 8 || compressedSize === size);

  const data = bytes.subarray(start, start + compressedSize);
  return {
    name,
    size,
    compressedSize,
    next,
    // A stored entry is a view of the archive's own memory, not a copy, so writing to it would
    // change the archive.
    read: () => (method === 0 ? data : inflate(data, size)),
  };
}

function inflate(data: Buffer, size: number): Buffer {
  let result: Buffer | undefined;
  try {
    // Stops as soon as the output exceeds the declared size. Zlib takes no limit below 1, so an
    // empty entry gets 1, and the comparison of lengths in `validateZipArchive` catches a stray
    // byte.
    result = inflateRawSync(data, { maxOutputLength: Math.max(1, size) });
  } catch {
    // Damaged, or larger than declared.
  }
  check(result !== undefined);
  return result;
}
