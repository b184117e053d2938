import { MasterView } from '#/ui/core/MasterView';
import { Header } from '#/ui/headers/Header';
import type { ScreenProps } from '#/ui/navigation/AppNavigation';
import { PedigreeView } from './PedigreeView';

/** The pedigree of a breeder or kit as a screen of its own. */
export function NewPedigree({ navigation, route }: ScreenProps<'NewPedigree' | 'NewPedigree1'>) {
  return (
    <MasterView>
      <Header navigation={navigation} title="Pedigree" />
      <PedigreeView navigation={navigation} subject={{ isKit: false, isTab: false, ...route.params }} />
    </MasterView>
  );
}
