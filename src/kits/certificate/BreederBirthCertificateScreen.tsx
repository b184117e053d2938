import { MasterView } from '#/ui/core/MasterView';
import { BackHeader } from '#/ui/headers/BackHeader';
import type { ScreenProps } from '#/ui/navigation/AppNavigation';
import { BirthCertificate } from './BirthCertificate';

/** The birth certificate as a screen of its own. */
export function BreederBirthCertificateScreen({ navigation, route }: ScreenProps<'BreederBirthCertificate'>) {
  return (
    <MasterView>
      <BackHeader title={`${route.params.title ?? ''} Birth Certificate`.trim()} onBack={navigation.goBack} />
      <BirthCertificate {...route.params} />
    </MasterView>
  );
}
