import { type ReactNode, useState } from 'react';
import type { StyleProp, TextStyle } from 'react-native';

import { useUnsavedChanges } from '#/core/hooks/useUnsavedChanges';
import { ProgressIndicator } from '#/ui/buttons/ProgressIndicator';
import { palette } from '#/ui/core/palette';
import { HeaderTabNew } from './HeaderTabNew';

type ProfileTab = { title: string; draw: () => ReactNode };

type ProfileTabsProps = {
  /** A tab that the user has no right to is `false`. The first one is shown at first. */
  tabs: (ProfileTab | false)[];
  /** The record is loading: a spinner takes the place of strip and tab, and the chosen tab is remembered. */
  isLoading?: boolean;
  /** The look of the words, where it isn't that of a profile. */
  textStyles?: StyleProp<TextStyle>;
  /** The tabs are parts of one form, whose owner keeps what they hold. */
  keepsEntries?: boolean;
};

/** The tabs of a record's profile. Only the shown tab is mounted, so each starts afresh when it is opened again. */
export function ProfileTabs({ tabs, isLoading = false, textStyles, keepsEntries = false }: ProfileTabsProps) {
  const [chosen, choose] = useState('');
  const entries = useUnsavedChanges();
  if (isLoading) return <ProgressIndicator />;
  const offered = tabs.filter((tab) => tab !== false);
  const shown = offered.find(({ title }) => title === chosen) ?? offered[0];
  return (
    <HeaderTabNew
      leave={keepsEntries ? undefined : (go) => entries.leave(go)}
      selectedTextStyles={[textStyles, { color: palette.accent }]}
      styles={{ height: 45, backgroundColor: palette.white }}
      tabs={offered.map((tab) => ({
        title: tab.title,
        screen: tab === shown && tab.draw(),
        isSelected: tab === shown,
        onPress: () => choose(tab.title),
      }))}
      textStyles={[{ color: palette.text }, textStyles]}
    />
  );
}
