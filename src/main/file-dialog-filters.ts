/*
 * Holds the file extensions that the open dialog offers, looked up by format name when the window
 * sends no filters of its own. A request without a format gets the entry `auto`.
 */
import type { FileFilter } from '../shared/app';

const documents: FileFilter = {
  name: 'Documents',
  extensions: ['pdf', 'docx', 'epub', 'txt', 'text', 'html', 'htm', 'mobi', 'azw3'],
};
const images: FileFilter = { name: 'Images', extensions: ['png', 'jpg', 'jpeg', 'webp', 'gif', 'bmp', 'tif', 'tiff'] };
const pdf: FileFilter = { name: 'PDF', extensions: ['pdf'] };
const text: FileFilter = { name: 'Text', extensions: ['txt', 'text', 'md'] };

/**
 * The joint entry is built from the two groups after it, so an extension added to either is
 * offered in both places.
 */
const all: readonly FileFilter[] = [
  { name: 'All supported files', extensions: [...documents.extensions, ...images.extensions] },
  documents,
  images,
];

/** What the open dialog offers for a format. A format without filters offers every file. */
export const fileDialogFilters: Readonly<Record<string, readonly FileFilter[]>> = {
  auto: all,
  pdf: [pdf],
  'pdf-digital': [pdf],
  'pdf-scanned': [pdf],
  epub: [{ name: 'EPUB', extensions: ['epub', 'mobi', 'azw3', 'fb2'] }],
  image: [images],
  text: [text],
  txt: [text],
  markdown: [text],
  docx: [{ name: 'Word', extensions: ['docx'] }],
  audio: [{ name: 'Audio', extensions: ['mp3', 'wav', 'm4a', 'm4b', 'ogg', 'flac'] }],
};
