import type { AppNavigation } from '#/ui/navigation/AppNavigation';
import { PlainPart } from '#/ui/core/PlainPart';

export type KitListingProps = {
  navigation: AppNavigation;
};

/** Not built yet. */
export function KitListing(_props: KitListingProps) {
  return <PlainPart title="KitListing" />;
}
