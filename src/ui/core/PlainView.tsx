import { MasterView } from './MasterView';
import { BackHeader } from '../headers/BackHeader';
import { IconHeader } from '../headers/IconHeader';
import type { AppNavigation } from '../navigation/AppNavigation';

type PlainViewProps = { navigation: Pick<AppNavigation, 'goBack' | 'canGoBack'>; title: string };

/** Not built yet: the view of a screen that isn't built yet. */
export function PlainView({ navigation, title }: PlainViewProps) {
  return (
    <MasterView>
      {navigation.canGoBack() ? (
        <BackHeader title={title} onBack={navigation.goBack} />
      ) : (
        <IconHeader title={title} />
      )}
    </MasterView>
  );
}
