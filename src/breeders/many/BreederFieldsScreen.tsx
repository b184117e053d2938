import { FormFrame } from '#/ui/forms/FormFrame';
import type { ScreenProps } from '#/ui/navigation/AppNavigation';
import { BreederFieldsForm } from './BreederFieldsForm';

/** The fields alone, for who has said how many breeders there are. */
export function BreederFieldsScreen({ navigation, route }: ScreenProps<'BreederFields'>) {
  const { breedersCount = 2 } = route.params ?? {};
  return (
    <FormFrame as="screen" closing="Cancel" title="Add Multiple Breeders" onClose={navigation.goBack}>
      <BreederFieldsForm
        onNext={(selectedFields) =>
          navigation.navigate('CreateBreedersStack1', { selectedFields, breedersCount })
        }
      />
    </FormFrame>
  );
}
