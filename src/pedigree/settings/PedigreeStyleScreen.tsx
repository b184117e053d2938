import { StyleSheet, View } from 'react-native';

import { colorSchemes } from '#/pedigree/card/colorSchemes';
import { CheckCircle } from '#/ui/cards/CheckCircle';
import { AppText } from '#/ui/core/AppText';
import { palette } from '#/ui/core/palette';
import { TouchArea } from '#/ui/core/TouchArea';
import { RadioRows } from '#/ui/fields/RadioRows';
import { useEntry } from '#/ui/fields/useEntry';
import { FrameSample } from './FrameSample';
import { SettingsHeading } from './SettingsHeading';
import type { PedigreeSettingsForm } from './usePedigreeSettings';

const versions = ['v1', 'v2', 'v3', 'v4'] as const;

const layouts = [
  { value: 'horizontal', title: 'Horizontal' },
  { value: 'vertical', title: 'Vertical' },
];

/** Frame, colours and layout of pedigrees. */
export function PedigreeStyleScreen({ settings, onChange }: PedigreeSettingsForm) {
  const beginBorder = useEntry(settings.border_type, 'Border');
  const beginColors = useEntry(settings.color_scheme, 'Color');
  return (
    <>
      <SettingsHeading text="You can change the border by selecting one of the following:" title="Border" />
      <View accessibilityLabel="Border" role="radiogroup" style={styles.group}>
        {versions.map((border, index) => (
          <TouchArea
            key={border}
            accessibilityLabel={`Border ${index + 1}`}
            aria-checked={settings.border_type === border}
            role="radio"
            style={styles.border}
            onPress={() => {
              beginBorder();
              onChange({ border_type: border });
            }}
          >
            <FrameSample border={border} />
            <CheckCircle checked={settings.border_type === border} />
          </TouchArea>
        ))}
      </View>

      <SettingsHeading
        text="You can change the color style by selecting one of the following:"
        title="Color"
      />
      <View accessibilityLabel="Color" role="radiogroup" style={[styles.group, styles.schemes]}>
        <View style={styles.sexes}>
          <AppText style={styles.sex}>Buck</AppText>
          <AppText style={styles.sex}>Doe</AppText>
        </View>
        {versions.map((scheme, index) => {
          const isChosen = settings.color_scheme === scheme;
          const { buck, doe } = colorSchemes[scheme];
          return (
            <TouchArea
              key={scheme}
              accessibilityLabel={`Colors ${index + 1}`}
              aria-checked={isChosen}
              role="radio"
              style={styles.scheme}
              onPress={() => {
                beginColors();
                onChange({ color_scheme: scheme });
              }}
            >
              {[buck, doe].map((color) => (
                <View key={color} style={[styles.ring, isChosen && styles.chosen]}>
                  <View style={[styles.swatch, { backgroundColor: color }]} />
                </View>
              ))}
              <CheckCircle checked={isChosen} />
            </TouchArea>
          );
        })}
      </View>

      <SettingsHeading
        text="You can change the layout by selecting vertical or horizontal view."
        title="Layout"
      />
      <RadioRows
        hidesLabel
        label="Layout"
        options={layouts}
        value={settings.layout ?? ''}
        onChange={(layout) => onChange({ layout })}
      />
    </>
  );
}

const styles = StyleSheet.create({
  group: { marginBottom: 24 },
  border: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingVertical: 10,
    borderTopWidth: 1,
    borderTopColor: palette.line,
  },
  schemes: { flexDirection: 'row', justifyContent: 'space-between' },
  sexes: { justifyContent: 'flex-start', gap: 8 },
  sex: { height: 44, fontSize: 16, lineHeight: 44, color: palette.text },
  scheme: { alignItems: 'center', gap: 8 },
  ring: { padding: 4, borderWidth: 2, borderColor: 'transparent', borderRadius: 22 },
  chosen: { borderColor: palette.slate },
  swatch: { width: 32, height: 32, borderRadius: 16 },
});
