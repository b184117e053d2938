import type { Answer } from '#/core/requests/Answer';
import { isRefused } from '#/core/requests/refusal';
import { GlobalSettings, SetGlobalSettings } from '#/core/settings/GlobalSettings';
import { storeSettings } from '#/core/settings/currentSettings';
import type { FeatureFlag, HelpSection, User, UserSettings } from '#/core/settings/UserSettings';
import { setCrashUser } from '#/platform/crashReports';
import { setChatUser } from '#/platform/chatUser';

/** The settings answer of an account that the server knows. */
export type Account = UserSettings & { user: User };

/** The account in a settings answer, or null when the server refused or sent none. */
export function accountOf(answer: Answer<UserSettings>): Account | null {
  return isRefused(answer) ? null : withUser(answer.data);
}

/** The settings, if they hold an account. */
export function withUser(settings: UserSettings | null): Account | null {
  return settings?.user ? { ...settings, user: settings.user } : null;
}

/** Tells crash reporting and the support chat who is signed in. */
export function identifyUser({ email, id }: User) {
  setCrashUser({ email });
  setChatUser(email, String(id));
}

/** Makes the account's display values those of the whole app. */
export function applyAccount({ user, features, help_section }: Account) {
  SetGlobalSettings(
    user.currency,
    user.date_format_js,
    user.date_format_js_short,
    user.weight_slug,
    user.default_breed,
    user,
    features,
    help_section,
  );
}

/** Applies what a settings screen has saved; what its answer doesn't tell stays as it is. */
export function applySaved(user: User, features?: FeatureFlag[] | null, helpSection?: HelpSection | null) {
  applyAccount({
    user,
    features: features ?? [...GlobalSettings.Features],
    help_section: helpSection ?? GlobalSettings.HelpSection,
  });
}

/** Keeps the account's settings for the next start and applies them. */
export function adoptAccount(account: Account) {
  void storeSettings(account);
  applyAccount(account);
}
