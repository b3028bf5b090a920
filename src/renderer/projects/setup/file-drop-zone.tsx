import clsx from 'clsx';
import { type DragEvent, type ReactNode, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { acceptedFileTypes } from '../../../shared/document-formats';

interface FileDropZoneProps {
  /** Called after each drop and pick, also of folders and unknown files. The bridge knows their paths then. */
  readonly onDrop: () => void;
  readonly children: ReactNode;
  readonly className?: string;
}

const accept = Object.entries(acceptedFileTypes)
  .flatMap(([type, extensions]) => [type, ...extensions])
  .join(',');

/** Takes dropped files and folders, and opens the system's file picker on a click. */
export function FileDropZone({ onDrop, children, className }: FileDropZoneProps) {
  const { t } = useTranslation();
  const [isOver, setOver] = useState(false);
  const drag = (event: DragEvent, over: boolean) => {
    event.preventDefault();
    setOver(over);
  };
  return (
    <label
      className={clsx('drop-zone', isOver && 'drop-zone-over', className)}
      onDragEnter={(event) => drag(event, true)}
      onDragOver={(event) => drag(event, true)}
      onDragLeave={(event) => {
        if (!event.currentTarget.contains(event.relatedTarget as Node | null)) setOver(false);
      }}
      onDrop={(event) => {
        drag(event, false);
        onDrop();
      }}
    >
      <input
        type="file"
        multiple
        accept={accept}
        className="sr-only"
        onChange={(event) => {
          onDrop();
          event.target.value = ''; // so that the same file can be picked again
        }}
      />
      {children}
      {isOver && (
        <span className="absolute inset-0 grid animate-appear place-items-center rounded-[inherit] bg-accent-soft/95 text-lg font-semibold text-accent">
          {t('dropzone.dropHere')}
        </span>
      )}
    </label>
  );
}
