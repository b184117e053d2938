import { BackHeader } from '#/ui/headers/BackHeader';
import { MasterView } from '#/ui/core/MasterView';
import type { AppNavigation } from '#/ui/navigation/AppNavigation';

type PlainScreenProps = { navigation: Pick<AppNavigation, 'goBack'> };

/** The view of a route whose screen isn't built yet: its title and a way back. */
export function plainScreen(title: string) {
  return function PlainScreen({ navigation }: PlainScreenProps) {
    return (
      <MasterView>
        <BackHeader title={title} onBack={navigation.goBack} />
      </MasterView>
    );
  };
}
