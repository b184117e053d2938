/*
 * Frames a chart in a white, rounded panel with its title on the left and, if given, a control on
 * the right of the same row.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { AppText } from '#/ui/core/AppText';
import { palette } from '#/ui/core/palette';
import { ThemeConstants } from '#/ui/core/ThemeConstants';

type ChartPanelProps = {
  title: string;
  /** Stands at the right of the title. */
  beside?: ReactNode;
  /**
   * May be missing or false: a litter without weights in the period leaves the heading and its
   * tabs standing alone, so another period can be chosen.
   */
  children?: ReactNode;
};

/** A chart under its heading. */
export function ChartPanel({ title, beside, children }: ChartPanelProps) {
  return (
    <View style={styles.panel}>
      <View style={styles.heading}>
        <AppText fontType={ThemeConstants.SF_PRO_DISPLAY_BOLD} style={styles.title}>
          {title}
        </AppText>
        {beside}
      </View>
      {children}
    </View>
  );
}

/**
 * The space between heading and content comes from gap, so the content needs no margin of its own.
 */
const styles = StyleSheet.create({
  panel: {
    gap: 12,
    margin: 5,
    paddingVertical: 14,
    paddingHorizontal: 8,
    borderRadius: 8,
    backgroundColor: palette.white,
  },
  heading: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 16,
    paddingHorizontal: 8,
  },
  title: { fontSize: 18, color: palette.text },
});
