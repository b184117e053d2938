import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { CageCardService } from '#/api/cages/CageCardService';
import { QuickActionItemType, QuickActionType } from '#/core/enums/buttons';
import { CageCardOrientations, CageCardSizes } from '#/core/enums/cageCards';
import { useSave } from '#/core/hooks/useSave';
import { QuickActionButton } from '#/ui/actions/QuickActionButton';
import { MasterView } from '#/ui/core/MasterView';
import { palette } from '#/ui/core/palette';
import { FormFrame } from '#/ui/forms/FormFrame';
import { LoadFailure } from '#/ui/lists/LoadFailure';
import type { ScreenProps } from '#/ui/navigation/AppNavigation';
import { BusinessCard } from './design/BusinessCard';
import { getSampleText, serializeFields } from './design/cardFields';
import { saveTemplate } from './saveTemplate';
import type { DrawSlot } from './design/CardLayout';
import { CardTable } from './design/CardTable';
import { FieldPicker } from './design/FieldPicker';
import { FieldPreview } from './design/FieldPreview';
import { IndexCard } from './design/IndexCard';
import { LargeCard } from './design/LargeCard';
import { TablePreview } from './design/TablePreview';
import { useCardOrientation } from './design/useCardOrientation';
import { useFieldChoices } from './design/useFieldChoices';

const layouts = {
  [CageCardSizes.Business]: BusinessCard,
  [CageCardSizes.Index]: IndexCard,
  [CageCardSizes.Large]: LargeCard,
};

/** Places the fields of a record on the card, shows what that looks like, and saves the template. */
export function CreateOrUpdateTemplateScreen({ navigation, route }: ScreenProps<'CreateOrUpdateTemplate'>) {
  const { template, before = template, keepFields, onSave } = route.params;
  const { id, type, size, orientation } = template;
  const [fields, setFields] = useState(() => serializeFields(template.fields));
  const [isPreview, setPreview] = useState(false);
  const choices = useFieldChoices(type);
  const isLying = orientation === CageCardOrientations.Horizontal || size === CageCardSizes.Large;
  useCardOrientation(isLying);

  const { save, isSaving } = useSave({
    request: () => {
      const record = { ...template, fields };
      return id ? saveTemplate({ from: before, to: record }) : CageCardService.add(record);
    },
    after() {
      onSave?.({ ...template, fields });
      // "Contacts" is the list of templates, below the two screens of the form. Who has left them stays where they are.
      if (navigation.isFocused()) navigation.navigate('Contacts');
    },
  });

  function change(place: string, value: string) {
    const changed = { ...fields, [place]: value };
    setFields(changed);
    keepFields?.(changed);
  }

  const slot: DrawSlot = (number, head) => {
    const value = fields[number];
    if (isPreview) {
      const sample = value ? getSampleText(value, type, choices.samples) : '';
      return <FieldPreview head={head} sample={sample} value={value} />;
    }
    return (
      <FieldPicker
        options={choices.main}
        value={value}
        onChange={(chosen) => change(String(number), chosen)}
      />
    );
  };
  const kits = type === 'litter' && fields.table === 'yes' ? choices.samples?.litter?.rabbit_kits : [];
  const table = isPreview ? (
    <TablePreview fields={fields} kits={kits ?? []} />
  ) : (
    <CardTable fields={fields} options={choices.table} type={type} onChange={change} />
  );

  const Layout = layouts[size];
  const togglePreview = () => setPreview(!isPreview);
  return (
    <MasterView>
      <FormFrame
        // The entries are kept by the screen below, which asks before they are lost. This form must not ask as well.
        isUnguarded
        as="screen"
        closing="Back"
        isLoading={choices.isLoading}
        save={{ isSaving, isDisabled: choices.isLoading, onPress: () => void save() }}
        style={styles.page}
        title="Prepare Template"
        onClose={navigation.goBack}
      >
        {choices.hasFailed && (
          <View>
            <LoadFailure what="The fields" onRetry={choices.reload} />
          </View>
        )}
        <View style={styles.card}>
          <Layout slot={slot} table={table} template={template} />
        </View>
      </FormFrame>
      {!choices.isLoading &&
        (id ? (
          <QuickActionButton
            actions={[
              isPreview
                ? { itemType: QuickActionItemType.Edit, title: 'Edit', onPress: togglePreview }
                : { itemType: QuickActionItemType.Eye, title: 'Preview', onPress: togglePreview },
              {
                itemType: QuickActionItemType.Print,
                title: 'Print Batch',
                onPress: () =>
                  navigation.navigate('PrintCageCard', { selectedTemplate: template, taskType: type }),
              },
            ]}
            actiontype={QuickActionType.Edit}
          />
        ) : (
          <QuickActionButton
            actiontype={isPreview ? QuickActionType.Edit : QuickActionType.Eye}
            onPress={togglePreview}
          />
        ))}
    </MasterView>
  );
}

const styles = StyleSheet.create({
  // The last fields stay clear of the floating button.
  page: { paddingBottom: 100 },
  card: {
    padding: 12,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: palette.line,
    backgroundColor: palette.white,
  },
});
