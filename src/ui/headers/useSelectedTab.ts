import { useState } from 'react';

import type { HeaderTabItem } from './HeaderTabItem';

/** The tab whose screen is shown: the one that the latest list marks, until the user switches. */
export function useSelectedTab(tabs: HeaderTabItem[]): [selected: number, select: (index: number) => void] {
  const [state, setState] = useState(() => ({ tabs, selected: markedTab(tabs) }));
  let { selected } = state;
  if (state.tabs !== tabs) {
    selected = markedTab(tabs);
    setState({ tabs, selected });
  }

  function select(index: number) {
    if (index === selected) return;
    setState({ tabs, selected: index });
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
