import { useDerivedState } from '#/ui/core/useDerivedState';
import type { HeaderTabItem } from './HeaderTabItem';

/** The tab whose screen is shown: the one that the latest list marks, until the user switches. */
export function useSelectedTab(tabs: HeaderTabItem[]): [selected: number, select: (index: number) => void] {
  const [selected, setSelected] = useDerivedState(tabs, markedTab);

  function select(index: number) {
    if (index === selected) return;
    setSelected(index);
    tabs[index]?.onPress?.();
  }

  return [selected, select];
}

function markedTab(tabs: HeaderTabItem[]): number {
  return Math.max(
    tabs.findIndex(({ isSelected }) => isSelected === true),
    0,
  );
}
