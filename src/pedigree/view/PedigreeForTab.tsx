import type { Breeder } from '#/api/breeders/Breeder';
import type { AppNavigation } from '#/ui/navigation/AppNavigation';
import { PedigreeView } from './PedigreeView';

export type PedigreeForTabProps = {
  navigation: AppNavigation;
  breeder: Breeder;
};

/** The pedigree as a tab of the breeder's profile. */
export function PedigreeForTab({ navigation, breeder: { id, token, name } }: PedigreeForTabProps) {
  return (
    <PedigreeView navigation={navigation} subject={{ id, token, title: name, isKit: false, isTab: true }} />
  );
}
