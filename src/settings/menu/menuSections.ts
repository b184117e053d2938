import { openAddress } from '#/core/openAddress';
import { AppReviewAlert } from '#/core/rating/AppReviewAlert';
import type { BuildSettings } from '#/platform/buildSettings';
import { isBrowser } from '#/platform/device';
import { openExternal } from '#/platform/openExternal';
import type { PermissionFlags } from '#/state/permissions/permissionTable';
import { palette } from '#/ui/core/palette';
import type { MenuEntry, MenuSection } from '#/ui/lists/MenuSections';
import type { AppNavigation } from '#/ui/navigation/AppNavigation';

import type { useMenuAccount } from './useMenuAccount';

type MenuFacts = {
  navigation: Pick<AppNavigation, 'navigate'>;
  permissions: PermissionFlags;
  managesFarms: boolean;
  hasNewReports: boolean;
  account: ReturnType<typeof useMenuAccount>;
  /** Pages and addresses for help, as far as the build names them. */
  links: BuildSettings;
};

/** Everything that isn't a list of rabbits, as far as the user may see it. */
export function menuSections(facts: MenuFacts): MenuSection[] {
  const { permissions, links } = facts;
  const { userData, AfterSave, ...chains } = facts.account;
  const { navigate } = facts.navigation;

  const entry = (label: string, icon: string, onPress: () => void): MenuEntry => ({ label, icon, onPress });
  const page = (label: string, icon: string, address: string | undefined) =>
    address && entry(label, icon, () => void openAddress(address));

  const sections: { title: string; color: string; isHidden?: boolean; entries: (MenuEntry | Hidden)[] }[] = [
    {
      title: 'Finance',
      color: palette.primary,
      isHidden: !permissions.financeView,
      entries: [
        entry('Contact', 'address-book', () => navigate('ContactNavigation', { type: 'All' })),
        entry('Ledger', 'dollar-sign', () => navigate('Ledgers', { type: 'All' })),
        entry('Categories', 'tags', () => navigate('LedgerCategories2', { type: 'All' })),
      ],
    },
    {
      title: 'Other Menu',
      color: '#3c8dbc',
      isHidden: !permissions.rabbitView,
      entries: [
        entry('Schedule', 'calendar-alt', () => navigate('ScheduleTasksNew', { fromMenu: true })),
        permissions.cageCardView && entry('Cage Cards', 'id-card', () => navigate('CageCards')),
        permissions.reportView &&
          entry('Reports', 'chart-pie', () => navigate(facts.hasNewReports ? 'ReportsNew' : 'Reports')),
        permissions.scheduleView && entry('Queue History', 'history', () => navigate('QueueList')),
        permissions.healthView && entry('Health', 'heartbeat', () => navigate('HealthView')),
      ],
    },
    {
      title: 'QR Code',
      color: palette.text,
      isHidden: !permissions.rabbitView,
      entries: [entry('QR Scanner', 'qrcode', () => navigate('ScanQRCodeMenu', { isFocused: true }))],
    },
    {
      title: 'Settings',
      color: '#f39c12',
      entries: [
        entry('General', 'cog', () => navigate('General1', { key: 'GeneralTab', userData, AfterSave })),
        entry('Schedule Setting', 'calendar-check', () =>
          navigate('SettingScheduleNew', {
            key: 'ScheduleTab',
            userData,
            ...chains,
            isNewUi: true,
            AfterSave,
          }),
        ),
        entry('Rabbitry', 'home', () =>
          navigate('SettingPedigree', { key: 'PedigreeTab', userData, ...chains, AfterSave }),
        ),
        facts.managesFarms && {
          ...entry('Manage Farms', 'warehouse', () => navigate('Fram')),
          isRound: true,
        },
        entry('Delete My Data', 'trash-alt', () => navigate('DeleteDataInfo')),
      ],
    },
    {
      title: 'Account',
      color: palette.buckBright,
      entries: [
        entry('Account Settings', 'user-cog', () => navigate('AccountSettings')),
        entry('Referrals', 'user-friends', () => navigate('ReferralsNew')),
      ],
    },
    {
      title: 'Help',
      color: '#d81a61',
      entries: [
        page('Knowledge Base', 'book-open', links.knowledgeBase),
        page('Feedback Portal', 'comment-dots', links.feedbackPortal),
        page('Facebook Group', 'facebook-f', links.facebookGroup),
        links.supportEmail && entry('Email', 'envelope', () => writeTo(links.supportEmail)),
      ],
    },
    {
      title: 'About',
      color: palette.slate,
      entries: [
        page('Terms of service', 'file-alt', links.termsOfService),
        page('Privacy Policy', 'user-shield', links.privacyPolicy),
        // A browser's app is in no store.
        !isBrowser && entry('Rate our app', 'star', AppReviewAlert.show),
      ],
    },
  ];
  return sections
    .map(({ entries, ...section }) => ({ ...section, entries: entries.filter((one) => !!one) }))
    .filter(({ isHidden, entries }) => !isHidden && entries.length > 0);
}

type Hidden = false | '' | undefined;

function writeTo(address: string | undefined) {
  const mail = encodeURI(`mailto:${address}?subject="Quillmere Support"`);
  openExternal(mail).catch((error: unknown) => console.warn('No mail app opened', error));
}
