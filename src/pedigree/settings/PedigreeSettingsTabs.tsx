import { StyleSheet } from 'react-native';

import { palette } from '#/ui/core/palette';
import { FormFrame } from '#/ui/forms/FormFrame';
import { SaveBar } from '#/ui/forms/SaveBar';
import { ProfileTabs } from '#/ui/headers/ProfileTabs';
import { PedigreeContentScreen } from './PedigreeContentScreen';
import { PedigreeStyleScreen } from './PedigreeStyleScreen';
import { usePedigreeSettings } from './usePedigreeSettings';

/** How the account's pedigrees are drawn, and what their cards show. Both tabs are saved together. */
export function PedigreeSettingsTabs({ onSave }: { onSave: () => void }) {
  const form = usePedigreeSettings(onSave);
  const tab = (title: string, Content: typeof PedigreeStyleScreen, save: () => void) => ({
    title,
    draw: () => (
      <FormFrame
        key={title}
        as="sheet"
        foot={<SaveBar isSaving={form.isSaving} title="Save changes" onPress={save} />}
      >
        <Content {...form} />
      </FormFrame>
    ),
  });
  return (
    <ProfileTabs
      keepsEntries
      textStyles={styles.tab}
      tabs={[
        tab('Style', PedigreeStyleScreen, form.saveStyle),
        tab('Content', PedigreeContentScreen, form.saveContent),
      ]}
    />
  );
}

const styles = StyleSheet.create({ tab: { fontSize: 14, color: palette.slate, opacity: 1 } });
