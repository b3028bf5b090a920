import { useEffect, useState } from 'react';

const collapsedKey = 'sidebarCollapsed';
const narrow = matchMedia('(width < 50rem)');

/** The side bar is folded as the user left it. A narrow window needs the room, so there it begins folded. */
export function useSidebar(): readonly [collapsed: boolean, toggle: () => void] {
  const [isNarrow, setNarrow] = useState(narrow.matches);
  const [collapsed, setCollapsed] = useState(() => localStorage.getItem(collapsedKey) === 'true');
  const [isOpenAnyway, setOpenAnyway] = useState(false);
  useEffect(() => localStorage.setItem(collapsedKey, String(collapsed)), [collapsed]);
  useEffect(() => {
    const follow = () => setNarrow(narrow.matches);
    narrow.addEventListener('change', follow);
    return () => narrow.removeEventListener('change', follow);
  }, []);
  return isNarrow ? [!isOpenAnyway, () => setOpenAnyway(!isOpenAnyway)] : [collapsed, () => setCollapsed(!collapsed)];
}
