import { StyleSheet, View } from 'react-native';

import type { Litter } from '#/api/litters/Litter';
import { palette } from '#/ui/core/palette';
import { fateBadges } from '#/ui/lists/fateBadges';
import { StatusBadge } from '#/ui/lists/StatusBadge';

type LitterBadgeProps = {
  litter: Litter;
  /** Among a breeder's litters the badge is a mere picture, in the colours of that list. */
  host: 'list' | 'breeder';
};

const orders = {
  list: ['sold', 'died', 'archived', 'culled', 'butchered'],
  breeder: ['died', 'butchered', 'archived', 'sold', 'culled'],
} as const;

/** What has become of a litter, at the corner of its card: the first that applies. */
export function LitterBadge({ litter, host }: LitterBadgeProps) {
  const fate = orders[host].find((name) => (name === 'sold' ? litter.sold_at : litter[name] === 1));
  if (!fate) return null;
  const { label, Icon, color } = fateBadges[fate];
  if (host === 'list') {
    return (
      <StatusBadge icon={<Icon fill={color} height={38} width={38} />} label={label} style={styles.badge} />
    );
  }
  const isGone = litter.archived === 1 || litter.butchered === 1;
  const fill = isGone ? palette.fainter : palette.primary;
  return (
    <View accessibilityLabel={label} accessible style={styles.picture}>
      <Icon fill={fate === 'butchered' ? color : fill} height={38} width={38} />
    </View>
  );
}

const styles = StyleSheet.create({
  badge: { top: 0, left: 2 },
  picture: { position: 'absolute', zIndex: 1, top: 0, left: 2 },
});
