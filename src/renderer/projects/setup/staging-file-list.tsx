/*
 * Shows the staged files in a sortable table that scrolls within its own box, with a drop zone for
 * more below it. The files are sorted for display, the virtualizer picks the rows near the visible
 * part, and two empty rows stand in for the height of the rest. The sort order is local state,
 * while removing and adding files go out through callbacks to the owner of the list. The header,
 * the widths and the cells of a row are written separately and have to agree.
 */
import { useVirtualizer } from '@tanstack/react-virtual';
import clsx from 'clsx';
import { ArrowDown, ArrowUp, ChevronsUpDown, FileText, Image as ImageIcon, Plus, X } from 'lucide-react';
import { useMemo, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { IconButton } from '../../shell/parts/icon-button';
import { useOneStop } from '../../shell/parts/use-one-stop';
import { FileDropZone } from './file-drop-zone';
import {
  foldersOfNamesakes,
  formatFileDate,
  formatFileSize,
  type SortColumn,
  type StagedFile,
  sortStagedFiles,
} from './staged-file';

interface StagingFileListProps {
  readonly files: readonly StagedFile[];
  readonly onRemove: (path: string) => void;
  readonly onDropMore: () => void;
}

/**
 * The header is built from these keys in this order. FileRow writes its cells by hand in the same
 * order, so a new column needs a cell there and a width in columnWidths.
 */
const columns = {
  name: 'setup.colName',
  ext: 'setup.colType',
  size: 'setup.colSize',
  mtime: 'setup.colModified',
} as const;

/**
 * Also decides the icon: FileRow gives the image icon to any type with this colour.
 */
const imageColor = 'bg-info-soft text-info';
/**
 * An extension that is absent here gets a chip without a colour, and the document icon.
 */
const typeColors: Readonly<Record<string, string>> = {
  pdf: 'bg-bad-soft text-bad',
  png: imageColor,
  jpg: imageColor,
  jpeg: imageColor,
  webp: imageColor,
  epub: 'bg-good-soft text-good',
  docx: 'bg-id-soft text-id',
  html: 'bg-address-soft text-address',
  htm: 'bg-address-soft text-address',
};

/**
 * In pixels, both as the virtualizer's estimate and as the height set on each FileRow. Rows are
 * not measured, so the two must stay equal or the error adds up: the row at index 100 is placed at
 * 3850.
 */
const rowHeight = 38.5;

/** The files that will be imported, and those that can't be. Of thousands in a folder, only the rows in view exist. */
export function StagingFileList({ files, onRemove, onDropMore }: StagingFileListProps) {
  const { t, i18n } = useTranslation();
  const [column, setColumn] = useState<SortColumn>('name');
  const [descending, setDescending] = useState(false);
  // Sorting returns a new array, so the order of import in files stays as it is. Scrolling renders
  // the list again, and the memo spares it a new sort each time.
  const rows = useMemo(
    () => sortStagedFiles(files, column, descending, i18n.language),
    [files, column, descending, i18n.language],
  );
  // Independent of the sort order, since the folders are looked up by path.
  const folders = useMemo(() => foldersOfNamesakes(files), [files]);
  const oneStop = useOneStop<HTMLTableSectionElement>();
  const scroller = useRef<HTMLDivElement>(null);
  const virtualizer = useVirtualizer({
    count: rows.length,
    // Read through a function because the element doesn't exist until the first render is mounted.
    getScrollElement: () => scroller.current,
    estimateSize: () => rowHeight,
    overscan: 12,
  });
  const inView = virtualizer.getVirtualItems();
  // For 1000 rows the total is 38500. If indexes 88 to 121 are rendered, the space above is 88 ×
  // 38.5 = 3388 and the space below is 38500 − 4697 = 33803, so the scrollbar keeps its true
  // length.
  const above = inView[0]?.start ?? 0;
  const below = virtualizer.getTotalSize() - (inView.at(-1)?.end ?? 0);
  const supported = files.filter((file) => file.supported).length;
  const count = files.length;
  // From name ascending, a click on name turns it to descending, while a click on size starts that
  // column ascending. Both setters work from the values of this render, so their order doesn't
  // matter.
  const sortBy = (next: SortColumn) => {
    setDescending(next === column && !descending);
    setColumn(next);
  };
  return (
    <>
      <p className={clsx('px-5 pt-4 pb-3 text-sm', supported < count ? 'text-warn' : 'text-ink-2')}>
        {supported < count
          ? t('setup.fileCountMixed', { supported, unsupported: count - supported })
          : t(count === 1 ? 'setup.fileCountOne' : 'setup.fileCountOther', { count })}
      </p>
      <div ref={scroller} className="max-h-90 overflow-y-auto border-y border-line">
        <table className="w-full table-fixed text-sm" aria-rowcount={count + 1}>
          <thead className="sticky top-0 z-1 bg-sheet text-left text-xs text-ink-3 shadow-[0_1px_0_var(--color-line)]">
            <tr>
              {(Object.keys(columns) as SortColumn[]).map((each) => {
                const isCurrent = each === column;
                const Mark = isCurrent ? (descending ? ArrowDown : ArrowUp) : ChevronsUpDown;
                return (
                  <th
                    key={each}
                    aria-sort={isCurrent ? (descending ? 'descending' : 'ascending') : undefined}
                    className={clsx('p-0 font-medium', columnWidths[each])}
                  >
                    <button
                      type="button"
                      className="flex w-full items-center gap-1 px-5 py-2 -outline-offset-2 hover:text-ink"
                      onClick={() => sortBy(each)}
                    >
                      {t(columns[each])}
                      <Mark aria-hidden className={clsx('size-3', !isCurrent && 'opacity-40')} />
                    </button>
                  </th>
                );
              })}
              <th className="w-12" />
            </tr>
          </thead>
          <tbody {...oneStop}>
            {above > 0 && <tr style={{ height: above }} />}
            {inView.map(({ index }) => (
              <FileRow
                key={`${rows[index]!.path} ${index}`}
                file={rows[index]!}
                folder={folders.get(rows[index]!.path)}
                onRemove={onRemove}
              />
            ))}
            {below > 0 && <tr style={{ height: below }} />}
          </tbody>
        </table>
      </div>
      <FileDropZone
        onDrop={onDropMore}
        className="m-3 flex items-center justify-center gap-2 p-3 text-sm text-ink-2 hover:text-ink"
      >
        <Plus aria-hidden className="size-4" />
        {t('setup.dropMore')}
      </FileDropZone>
    </>
  );
}

/**
 * The table layout is fixed, so the name column, which has no width, takes what is left. Where
 * mtime is hidden here, its cell in FileRow must be hidden too, or the columns no longer line up.
 */
const columnWidths: Readonly<Record<SortColumn, string>> = {
  name: '',
  ext: 'w-24',
  size: 'w-26',
  mtime: 'w-32 max-lg:hidden',
};

interface FileRowProps {
  readonly file: StagedFile;
  /** Where another file has the same name. */
  readonly folder: string | undefined;
  /**
   * Takes the path, not the position, which changes with the sort order.
   */
  readonly onRemove: (path: string) => void;
}

/**
 * An unsupported file stays in the list, faded and with its type struck through. Its name has no
 * tooltip of its own then, so the one on the row, which gives the reason, shows there as well.
 */
function FileRow({ file, folder, onRemove }: FileRowProps) {
  const { t, i18n } = useTranslation();
  const { name, path, ext, size, mtime, supported } = file;
  const Icon = typeColors[ext] === imageColor ? ImageIcon : FileText;
  return (
    <tr
      style={{ height: rowHeight }}
      className="group border-t border-line first:border-0 hover:bg-well"
      title={supported ? undefined : t('setup.unsupportedType', { ext })}
    >
      <td className={clsx('px-5 py-2', !supported && 'opacity-60')}>
        <span className="flex items-center gap-2.5">
          <Icon aria-hidden className="size-4 flex-none text-ink-3" />
          <span className="truncate" title={supported ? path : undefined}>
            {name}
          </span>
          {folder && <span className="truncate text-xs text-ink-3">{folder}</span>}
        </span>
      </td>
      <td className="px-5 py-2">
        <span className={clsx('chip', supported ? typeColors[ext] : 'line-through opacity-60')}>
          <span className="max-w-16 truncate">{ext.toUpperCase() || '?'}</span>
        </span>
      </td>
      <td className="px-5 py-2 text-ink-2 tabular-nums">{formatFileSize(size)}</td>
      <td className="px-5 py-2 text-ink-2 max-lg:hidden">{formatFileDate(mtime, i18n.language)}</td>
      <td>
        <IconButton
          icon={X}
          label={`${t('setup.removeFile')} ${name}`}
          title={t('setup.removeFile')}
          tabIndex={-1}
          className="size-7 hover:bg-line"
          onClick={() => onRemove(path)}
        />
      </td>
    </tr>
  );
}
