import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { LeftActionType, RightActionType } from '#/core/enums/headerActions';
import { ProgressIndicator } from '#/ui/buttons/ProgressIndicator';
import { FormButton } from '#/ui/buttons/FormButton';
import { palette } from '#/ui/core/palette';
import { Header } from '#/ui/headers/Header';
import { SheetHeader } from '#/ui/sheets/SheetHeader';
import { KeyboardScroll, type KeyboardScrollProps } from './KeyboardScroll';

export type FormSave = {
  onPress: () => void;
  isSaving: boolean;
  isDisabled?: boolean;
  title?: string;
  /** What the button reads while the form is saved. */
  progressText?: string;
};

type FormFrameProps = Pick<KeyboardScrollProps, 'isUnguarded'> & {
  /** A whole screen, or what a sheet holds. */
  as: 'screen' | 'sheet';
  /** Without a title there is no header: the sheet has one of its own. */
  title?: string;
  /** The name of the animal or litter that a sheet's form is about, where no field says it. */
  subject?: string | null;
  onClose?: () => void;
  /** The way out is a cross, the word "Cancel", or on a screen the arrow back. */
  closing?: 'Close' | 'Cancel' | 'Back';
  save?: FormSave;
  /** A sheet saves by a button below its fields, a screen by its header unless told otherwise. */
  savesBelow?: boolean;
  isLoading?: boolean;
  /** Stands below the fields and doesn't scroll, such as a `SaveBar`. */
  foot?: ReactNode;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
};

const exits = { Close: LeftActionType.close, Cancel: LeftActionType.cancel, Back: LeftActionType.back };

/** A form with its header, its way out and its way to save; the fields scroll clear of the keyboard. */
export function FormFrame({
  as,
  title,
  subject,
  onClose,
  closing = 'Close',
  save,
  savesBelow = as === 'sheet',
  isLoading = false,
  isUnguarded,
  foot,
  style,
  children,
}: FormFrameProps) {
  const isScreen = as === 'screen';
  return (
    <View style={[styles.form, isScreen && styles.screen]}>
      {title !== undefined && isScreen && (
        <Header
          leftAction={onClose ? exits[closing] : LeftActionType.none}
          leftOnPress={onClose}
          rightActions={
            save && !savesBelow
              ? [
                  {
                    type: save.isSaving ? RightActionType.progress : headerWord(save),
                    isDisabled: save.isDisabled,
                    onPress: save.onPress,
                  },
                ]
              : []
          }
          title={title}
        />
      )}
      {title !== undefined && !isScreen && (
        <SheetHeader
          right={
            onClose && { text: closing, icon: closing === 'Close' ? 'times' : undefined, onPress: onClose }
          }
          subject={subject}
          title={title}
        />
      )}
      {isLoading ? (
        <ProgressIndicator />
      ) : (
        <KeyboardScroll contentContainerStyle={[styles.fields, style]} foot={foot} isUnguarded={isUnguarded}>
          {children}
          {save && savesBelow && (
            <FormButton
              disabled={save.isDisabled}
              isProgress={save.isSaving}
              progressText={save.progressText}
              style={styles.save}
              title={save.title ?? 'Save'}
              onPress={save.onPress}
            />
          )}
        </KeyboardScroll>
      )}
    </View>
  );
}

const headerWord = ({ title }: FormSave) =>
  title === RightActionType.next ? RightActionType.next : RightActionType.save;

const styles = StyleSheet.create({
  form: { flexGrow: 1, flexShrink: 1, backgroundColor: palette.white },
  screen: { flex: 1 },
  // Lines as long as a tablet is wide are hard to follow.
  fields: { alignSelf: 'center', width: '100%', maxWidth: 700, padding: 16, paddingBottom: 32 },
  save: { marginTop: 24 },
});
