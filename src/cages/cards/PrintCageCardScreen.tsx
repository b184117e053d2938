import { litterName } from '#/api/litters/litterName';
import { TaskTypes } from '#/core/enums/tasks';
import type { ScreenProps } from '#/ui/navigation/AppNavigation';
import { PrintAny } from './print/PrintAny';
import { PrintBatch } from './print/PrintBatch';
import { PrintOne } from './print/PrintOne';

/** Cage cards on paper: of one record, or of many with one template. */
export function PrintCageCardScreen({ navigation, route }: ScreenProps<'PrintCageCard' | 'PrintCageCard2'>) {
  const { selctedBreeder, selectedLitter, selectedTemplate, taskType = TaskTypes.All } = route.params ?? {};
  if (selctedBreeder) {
    const { id, name } = selctedBreeder;
    return <PrintOne id={id} name={name} navigation={navigation} type="breeder" />;
  }
  if (selectedLitter) {
    const name = litterName(selectedLitter);
    return <PrintOne id={selectedLitter.id} name={name} navigation={navigation} type="litter" />;
  }
  if (!selectedTemplate) return <PrintAny navigation={navigation} type={taskType} />;
  return (
    <PrintBatch fixedTemplate={selectedTemplate} navigation={navigation} templates={[selectedTemplate]} />
  );
}
