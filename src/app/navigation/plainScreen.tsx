import { MasterView } from '#/ui/core/MasterView';
import { BackHeader } from '#/ui/headers/BackHeader';
import { IconHeader } from '#/ui/headers/IconHeader';
import type { AppNavigation } from '#/ui/navigation/AppNavigation';

type PlainScreenProps = { navigation: Pick<AppNavigation, 'goBack' | 'canGoBack'> };

/** The view of a route whose screen isn't built yet: its title and, where there is one, the way back. */
export function plainScreen(title: string) {
  return function PlainScreen({ navigation }: PlainScreenProps) {
    return (
      <MasterView>
        {navigation.canGoBack() ? (
          <BackHeader title={title} onBack={navigation.goBack} />
        ) : (
          <IconHeader title={title} />
        )}
      </MasterView>
    );
  };
}
