import { inputFormatByExtension } from '../../shared/document-formats';

/** Without the dot, in small letters; the whole name where it has none. */
export const extensionOf = (name: string): string => name.slice(name.lastIndexOf('.') + 1).toLowerCase();

/** Whether files of this kind are read as texts, never turned into page images. */
export const isTextFormat = (extension: string): boolean =>
  !['pdf-digital', 'image', undefined].includes(inputFormatByExtension[`.${extension}`]);
