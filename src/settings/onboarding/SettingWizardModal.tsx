import { useState } from 'react';

import { SettingsService } from '#/api/settings/SettingsService';
import { AppAlert } from '#/core/alerts';
import { timeZone } from '#/core/dates/timeZone';
import { useSave } from '#/core/hooks/useSave';
import { storeSettings } from '#/core/settings/currentSettings';
import type { User } from '#/core/settings/UserSettings';
import { pageStyles } from '#/settings/pageStyles';
import { tellListsOfSettings } from '#/settings/tellListsOfSettings';
import { UsagePurposes } from '#/settings/UsagePurposes';
import { accountOf } from '#/state/session/account';
import { saveAccount } from '#/state/session/saveAccount';
import { FormButton } from '#/ui/buttons/FormButton';
import { CardFrame } from '#/ui/cards/CardFrame';
import { MasterView } from '#/ui/core/MasterView';
import { AppTextInput } from '#/ui/fields/AppTextInput';
import { RadioRows } from '#/ui/fields/RadioRows';
import { KeyboardScroll } from '#/ui/forms/KeyboardScroll';
import { IconHeader } from '#/ui/headers/IconHeader';
import type { RootParamList } from '#/ui/navigation/RootParamList';
import { dateFormatOf } from './dateFormatOf';
import { referralMethods } from './referralMethods';

export type SettingWizardModalProps = {
  user: User;
  /** The account has answered, and is to be loaded again. */
  AfterSave: NonNullable<RootParamList['General1']['AfterSave']>;
};

/** Asks a new account once what it breeds for and how it has heard of us. The wizard can only be left by saving. */
export function SettingWizardModal({ user, AfterSave }: SettingWizardModalProps) {
  const [purposes, setPurposes] = useState(user.usage_purpose ?? []);
  const [method, setMethod] = useState(() =>
    referralMethods.find(({ label }) => label === user.referral_methods),
  );
  const [details, setDetails] = useState(user.referral_method_details ?? '');
  const [isMissing, setMissing] = useState(false);

  const { save, isSaving } = useSave({
    check() {
      if (method) setMissing(!details);
      else {
        const question = "'How did you hear about us?'";
        AppAlert.show('Failed', `Please select an option for ${question} before saving.`);
      }
      return Boolean(method && details);
    },
    request: () =>
      saveAccount(() => ({
        usage_purpose: purposes,
        referral_methods: method?.label,
        referral_method_details: details,
        date_format: dateFormatOf(timeZone()),
        is_onboarded: true,
        is_show_show: false,
      })),
    isAccepted: (answer) => Boolean(answer?.success),
    async after(answer) {
      // The answers are kept on the device already: without the newest settings the breeder goes on all the same.
      const account = await SettingsService.getSettings().then(accountOf, () => null);
      if (account) await storeSettings(account);
      AppAlert.show('Success', answer?.success?.[0] ?? '');
      AfterSave(account?.user ?? { ...user, is_onboarded: true }, account?.features, account?.help_section);
      tellListsOfSettings();
    },
  });

  return (
    <MasterView style={pageStyles.screen}>
      <IconHeader title="Setting Wizard" />
      <KeyboardScroll contentContainerStyle={pageStyles.content}>
        <CardFrame style={pageStyles.card}>
          <UsagePurposes chosen={purposes} onChange={setPurposes} />
        </CardFrame>
        <CardFrame style={pageStyles.card}>
          <RadioRows
            label="How did you hear about us?"
            options={referralMethods.map(({ label }) => ({ value: label, title: `${label}:` }))}
            value={method?.label ?? ''}
            onChange={(label) => setMethod(referralMethods.find((one) => one.label === label))}
          />
        </CardFrame>
        {method && (
          <CardFrame style={pageStyles.card}>
            <AppTextInput
              autoFocus
              isNew
              error={isMissing && !details ? `${method.prompt} is required.` : undefined}
              label={method.prompt}
              value={details}
              onChangeText={setDetails}
            />
          </CardFrame>
        )}
        <FormButton isProgress={isSaving} title="Save" onPress={() => void save()} />
      </KeyboardScroll>
    </MasterView>
  );
}
