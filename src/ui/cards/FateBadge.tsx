import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';

import {
  ArchivedStatusIcon,
  BredStatusIcon,
  ButcheredStatusIcon,
  CulledStatusIcon,
  DiedStatusIcon,
  SoldStatusIcon,
} from '#/images/icons/StatusIcons';
import { IconBadge } from '#/ui/buttons/IconBadge';
import { palette } from '#/ui/core/palette';
import { StatusBadge } from './StatusBadge';

type Look = {
  color: string;
  Icon?: ComponentType<{ fill: string; width?: number; height?: number }>;
  /** The name of an icon, in place of a drawing. */
  glyph?: string;
};

const fates = {
  sold: { label: 'Sold', Icon: SoldStatusIcon, color: palette.primary },
  died: { label: 'Died', Icon: DiedStatusIcon, color: palette.danger },
  archived: { label: 'Archived', Icon: ArchivedStatusIcon, color: '#6f7680' },
  butchered: { label: 'Butchred', Icon: ButcheredStatusIcon, color: palette.loss },
  culled: { label: 'Culled', Icon: CulledStatusIcon, color: '#DC143C' },
  bred: { label: 'Bred', Icon: BredStatusIcon, color: palette.buck },
  foster: { label: 'Foster', glyph: 'copy', color: palette.warning },
} satisfies Record<string, Look & { label: string }>;

export type Fate = keyof typeof fates;

type FateBadgeProps = {
  /** Which fates the record has. */
  has: { [Key in Fate]?: unknown };
  /** The first of these that the record has is shown. */
  order: readonly Fate[];
  /** Where a list has looks of its own. */
  looks?: { [Key in Fate]?: Partial<Look> };
  /** The word for it, where it isn't that of the fate shown. */
  label?: string;
  /** It can't be touched. */
  isPicture?: boolean;
};

/** What has become of an animal or a litter, at the corner of its card. */
export function FateBadge({ has, order, looks = {}, label, isPicture = false }: FateBadgeProps) {
  const fate = order.find((name) => has[name]);
  if (!fate) return null;
  const { label: word, Icon, glyph, color }: Look & { label: string } = { ...fates[fate], ...looks[fate] };
  const icon = glyph ? (
    <IconBadge color={color} icon={glyph} iconSize={16} size={35} style={styles.ring} />
  ) : (
    Icon && <Icon fill={color} height={isPicture ? 47 : 38} width={isPicture ? 47 : 38} />
  );
  if (isPicture) {
    return (
      <View accessibilityLabel={label ?? word} accessible style={[styles.corner, styles.picture]}>
        {icon}
      </View>
    );
  }
  return <StatusBadge icon={icon} label={label ?? word} style={styles.corner} />;
}

const styles = StyleSheet.create({
  corner: { top: 0, left: 2 },
  picture: { position: 'absolute', left: -4, zIndex: 1 },
  ring: { borderWidth: 2, borderColor: palette.white },
});
