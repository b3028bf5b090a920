/*
 * Draws the bar at the top of the window: the button that folds the side bar, the name, and the
 * breadcrumbs. The folded state comes from outside and changes only through `onToggleSidebar`; the
 * bar itself only finds out the platform, which decides how much room is kept on the left.
 */
import clsx from 'clsx';
import { PanelLeftClose, PanelLeftOpen } from 'lucide-react';
import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { IconButton } from '../parts/icon-button';
import { Breadcrumbs } from './breadcrumbs';

interface TitleBarProps {
  readonly sidebarCollapsed: boolean;
  readonly onToggleSidebar: () => void;
}

/** Says where the user is. It also moves the window, and leaves room for buttons that the system draws over the page. */
export function TitleBar({ sidebarCollapsed, onToggleSidebar }: TitleBarProps) {
  const { t } = useTranslation();
  // False until the platform is known, and also if asking fails: the padding then comes from
  // `titlebar-area-x`, or is 0 without it.
  const [isMac, setIsMac] = useState(false);
  useEffect(() => {
    window.quorvan.app.getPlatform().then(
      (platform) => setIsMac(platform === 'darwin'),
      () => {},
    );
  }, []);
  // The unfolded first block is `w-64`, as wide as the side bar below, so the breadcrumbs begin
  // where the page does.
  return (
    <header className="drag flex h-10 flex-none items-center gap-6 border-b border-line text-sm select-none">
      <div
        className={clsx('flex flex-none items-center', !sidebarCollapsed && 'w-64')}
        style={{ paddingLeft: isMac ? 70 : 'env(titlebar-area-x, 0px)' }}
      >
        <IconButton
          icon={sidebarCollapsed ? PanelLeftOpen : PanelLeftClose}
          label={t(sidebarCollapsed ? 'layout.expandSidebar' : 'layout.collapseSidebar')}
          className="no-drag mx-3"
          aria-expanded={!sidebarCollapsed}
          onClick={onToggleSidebar}
        />
        <span className="font-semibold tracking-tight">Quorvan</span>
      </div>
      <Breadcrumbs />
      <span className="flex-1" />
      <span className="w-35 flex-none" />
    </header>
  );
}
