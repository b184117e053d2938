import type { ScreenProps } from '#/ui/navigation/AppNavigation';
import { ButcherLitterModal } from './ButcherLitterModal';

/** Records that kits of a litter were butchered. */
export function ButcherLitterScreen({ navigation }: ScreenProps<'ButcherLitter'>) {
  return <ButcherLitterModal as="screen" closeModal={navigation.goBack} />;
}
