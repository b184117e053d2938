/*
 * Shows one modal with two steps: a price marks the breeder as sold, then an e-mail address
 * transfers its records. `sale.isSold` picks the step, and with it the text, the field and the
 * second footer button. The typed values live here, while visibility, progress and saving belong
 * to `sale`.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { checkFigures } from '#/core/figures/checkFigures';
import { readFigure } from '#/core/figures/readFigure';
import { AppText } from '#/ui/core/AppText';
import { palette } from '#/ui/core/palette';
import { CustomPopModal } from '#/ui/dialogs/CustomPopModal';
import { AppTextInput } from '#/ui/fields/AppTextInput';
import type { SubjectActions } from './useSubjectActions';

const transferOffer =
  'To transfer this rabbit to another Quillmere user, please specify their email address. None of your personal data or other records will be transferred.';

/** Sells the breeder, then offers to hand its records to the buyer. */
export function SubjectSaleDialog({ sale }: { sale: SubjectActions['status']['sale'] }) {
  const [price, setPrice] = useState('');
  const [email, setEmail] = useState('');
  const { visible, kits, isSold, isSaving } = sale;
  // `kits` may be empty or of a shape without a name; the question then has an empty name.
  const name = kits && 'name' in kits ? kits.name : '';

  // The component can stay mounted while the modal is hidden, so text that is not cleared would be
  // back at the next opening.
  function cancel() {
    setPrice('');
    setEmail('');
    sale.closeModal();
  }

  const next = isSold
    ? {
        title: isSaving ? 'Sending...' : 'Send',
        isDisabled: isSaving || !email,
        // The button is off while the address is empty or a save is running.
        onPress: () => void sale.transfer(email),
      }
    : {
        title: isSaving ? 'Saving...' : 'Save',
        isDisabled: isSaving,
        onPress() {
          // Nothing is saved when `checkFigures` turns the price down. A price that reads as
          // undefined, null or NaN is passed on as 0.
          if (checkFigures('money', price)) void sale.afterSave(undefined, readFigure(price, 'money') || 0);
        },
      };
  // The two inputs below need their different keys: without them React would reuse one input for
  // both steps, and `autoFocus` would not act again for the address.
  return (
    <CustomPopModal
      hideHeader
      footerButtons={[{ title: 'Cancel', isDisabled: isSaving, onPress: cancel }, next]}
      visible={visible}
      onRequestClose={cancel}
    >
      <View style={styles.body}>
        <AppText style={styles.text}>{isSold ? transferOffer : `Do you want to mark ${name} sold?`}</AppText>
        {isSold ? (
          <AppTextInput
            key="email"
            autoFocus
            autoCapitalize="none"
            keyboardType="email-address"
            label="Recipient email"
            value={email}
            onChangeText={setEmail}
          />
        ) : (
          <AppTextInput
            key="price"
            autoFocus
            keyboardType="numeric"
            label="Value"
            value={price}
            onChangeText={setPrice}
          />
        )}
      </View>
    </CustomPopModal>
  );
}

const styles = StyleSheet.create({
  body: { padding: 20 },
  text: { marginBottom: 8, fontSize: 16, lineHeight: 22, color: palette.text },
});
