/*
 * Binds each kind of cached record to its storage key and type, and clears them. Entries made by
 * jsonEntry and textEntry hold one value under a fixed key; keyedJsonEntry covers a family of
 * keys, a prefix followed by an id or a type. Screens use the exported readers and writers, which
 * share state only through deviceStorage, so two entries with the same key would be one record.
 * The two functions at the end empty the storage for a change of farm and for a full reset.
 */
import type { Breeder, BreederList } from '#/api/breeders/Breeder';
import type { BreederCategory } from '#/api/breeders/BreederCategory';
import type { BreedPlan } from '#/api/breeding/BreedPlan';
import type { ChainPreview } from '#/api/breeding/ChainPreview';
import type {
  CageCardFieldList,
  CageCardSampleRecords,
  CageCardTemplate,
  CardLitter,
} from '#/api/cages/CageCardTemplate';
import type { Farm } from '#/api/farms/Farm';
import type { Contact } from '#/api/finance/Contact';
import type { LedgerCategory } from '#/api/finance/LedgerCategory';
import type { LedgerEntry } from '#/api/finance/LedgerEntry';
import type { Ailment } from '#/api/health/Ailment';
import type { Treatment } from '#/api/health/Treatment';
import type { Kit } from '#/api/kits/Kit';
import type { Litter } from '#/api/litters/Litter';
import type { PedigreeTree } from '#/api/pedigrees/PedigreeTree';
import type { Id, Paged } from '#/api/records';
import type { Figure, StatisticsAnswer } from '#/api/reports/reports';
import type { ReferralSummary } from '#/api/settings/ReferralSummary';
import type { SocialAccount } from '#/api/settings/SocialAccount';
import type { BlogPost } from '#/api/tasks/dashboard';
import type { ScheduleWeeks } from '#/api/tasks/ScheduleWeekEntry';
import type { Task, TaskNotification, TaskSubject } from '#/api/tasks/Task';
import { giveUpRequests } from '#/core/requests/send';
import { deviceStorage } from '#/core/storage/deviceStorage';
import { jsonEntry, keyedJsonEntry, textEntry } from '#/core/storage/entries';
import { removeFarmRecords } from '#/core/storage/farmRecords';
import { TokenStorage } from '#/core/storage/TokenStorage';
import { forgetAnalyticsUser } from '#/platform/analytics';
import { setCrashUser } from '#/platform/crashReports';

/*
 * The last copy of what the server answered, and a few values that only the device knows.
 * Getters give null when there is no copy; setters ignore a missing value and don't wait for the device.
 * The keys are a format that outlives versions of the app: never correct their spelling.
 */

// Settings, account and device
export { readSettings as getSettings, storeSettings as setSettings } from '#/core/settings/currentSettings';
export { readSettings as getUser, storeSettings as setUser } from '#/core/settings/currentSettings';
export { getUsagePurpose } from '#/core/settings/currentSettings';
/**
 * The copy is an object with the list inside, not the list itself, and the list may be missing.
 */
export const { read: getSocailAccount, write: setSocailAccount } = jsonEntry<{
  social_accounts?: SocialAccount[];
}>('social_account');
export const { read: getReferal, write: setReferal } = jsonEntry<ReferralSummary>('referal');
/**
 * Kept as JSON although it is plain text, unlike the text entries below. Changing the kind of an
 * entry can make copies already on devices unreadable.
 */
export const { read: getFCMToken, write: setFCMToken } = jsonEntry<string>('fcm_token');
export const { read: getPreviousUser, write: setPreviousUser } = jsonEntry<string>('prev_user');
export const { read: getInstallDetail, write: setInstallDetail } = jsonEntry<{ installed_date: number }>(
  'app_install_detail',
);
export const { read: getAdminRole, write: setAdminRole } = textEntry('admin_roles');
/**
 * Two more names for the same entry: a write through either pair changes what both read.
 */
export { getAdminRole as getAallRole, setAdminRole as setAllRole };
export const { read: getSocialLogin, write: setSocialLogin } = textEntry('social_login');

/**
 * The key speaks of an id, but the value is the whole farm.
 */
const activeFarm = jsonEntry<Farm>('ACTIVE_FARM_ID');
/**
 * The entry's plain write is left out on purpose, so that a switch goes through the setter below.
 */
export const { read: getActiveFarm, remove: removeActiveFarm } = activeFarm;
/** Waits for the device, since the app restarts after a switch. */
export const setActiveFarm = (farm: Farm) => activeFarm.update(() => farm);
/** How many farms the account had when it was last asked; at most ten, since only the first page is counted. */
export const {
  read: getFarmCount,
  write: setFarmCount,
  remove: removeFarmCount,
} = jsonEntry<number>('farm_count');

// Breeders
export const {
  read: getBreedersList,
  write: setBreedersList,
  update: updateBreedersList,
} = jsonEntry<BreederList>('breeders');
/**
 * Bucks and does are copies of their own beside the 'breeders' list; updating one of the three
 * leaves the others as they were.
 */
export const { read: getBreedersBuck, write: setBreedersBuck } = jsonEntry<Breeder[]>('bucks');
export const { read: getBreedersDoe, write: setBreedersDoe } = jsonEntry<Breeder[]>('does');
export const { read: getBreedersForPlan, write: setBreedersForPlan } =
  jsonEntry<BreederList>('breeders_for_plan');
export const { read: getBreederCategories, write: setBreederCategories } =
  jsonEntry<BreederCategory[]>('breeder_categories');
export const { read: getBreederListMain, write: setBreederListMain } =
  keyedJsonEntry<Breeder[]>('breeder_list_main_');
/**
 * This prefix also begins the keys of other entries, such as breeder_litters_ and breeder_sorting.
 * An id like 12 keeps them apart, but removing everything that starts with breeder_ would take
 * them all.
 */
export const { read: getBreeder, write: setBreeder } = keyedJsonEntry<Breeder>('breeder_');
export const { read: getBreederLitters, write: setBreederLitters } =
  keyedJsonEntry<Litter[]>('breeder_litters_');
export const { read: getBreederSorting, write: setBreederSorting } = textEntry('breeder_sorting');

// Litters and kits
export const { read: getLittersList, write: setLittersList } = jsonEntry<Litter[]>('littters');
/**
 * A page of litters with its rows under `litters` instead of `data`. The paging fields are
 * optional, so a reader has to manage without them.
 */
export const { read: getLittersMain, write: setLittersMain } = keyedJsonEntry<
  Omit<Partial<Paged<Litter>>, 'data'> & { litters: Litter[] }
>('litters_list_');
export const { read: getLitterSorting, write: setLitterSorting } = textEntry('litter_sorting');
/** The kits of a litter as the weighing, sale and butchering forms take them. */
export const { read: getLitter, write: setLitter } = keyedJsonEntry<Kit[]>('litter_');
/**
 * The litter itself, where litter_ holds just its kits: litter 5 can have copies under both
 * litter_5 and litter_detail_5.
 */
export const { read: getLitterDetail, write: setLitterDetail } = keyedJsonEntry<Litter>('litter_detail_');
export const { read: getKits, write: setKits } = keyedJsonEntry<Kit[]>('kits_');
export const { read: getDiedkits, write: setDiedkits } = keyedJsonEntry<Kit[]>('died_kit_');
export const { read: getFosterLitters, write: setFosterLitters } = jsonEntry<Litter[]>('foster_litters');
export const { read: getDeathReason, write: setDeathReason } = jsonEntry<string[]>('death_reason');

// Tasks, schedule, plans and chains
type TaskList = { tasks: Task[]; totalPages: number };
/**
 * ScheduleWeeks is either a plain array or an object with lists by subject; this keeps the object
 * form.
 */
type WeekLists = Exclude<ScheduleWeeks, unknown[]>;
/**
 * Ties each subject type to the shape of its weeks. getEvents and setEvents both look the shape up
 * here, so a new TaskSubject needs a line here as well.
 */
type WeeksOf = {
  general: Extract<ScheduleWeeks, unknown[]>;
  breeder: NonNullable<WeekLists['breeders']>;
  litter: NonNullable<WeekLists['litters']>;
};
type PlanList = { plans: BreedPlan[]; totalPages: number };
/**
 * The litter is optional because it is merged in separately and may come later than the task.
 */
const taskDetails = keyedJsonEntry<Task & { litter?: Litter }>('task_');
export const { read: getTaskDetail, write: setTaskDetail } = taskDetails;
/** Adds a task's litter to its copy, so that the next opening finds it. */
export const margeTaskLitter = (litter: Partial<Litter>, taskId: Id) =>
  deviceStorage.merge(`task_${taskId}`, { litter });
/**
 * One fixed copy, while the entry below adds its key directly to 'tasks'. A key of '_all' there
 * would land on this record.
 */
export const { read: getTaskAll, write: setTaskAll } = jsonEntry<TaskList>('tasks_all');
export const { read: getTask, write: setTask } = keyedJsonEntry<TaskList>('tasks');
export const { read: getTaskPlans, write: setTaskPlans } = keyedJsonEntry<PlanList>('plans_');
const breedPlans = keyedJsonEntry<BreedPlan[]>('breed_plan');
export const getBreedPlans = breedPlans.read;
/**
 * Takes the type first and the plans second, the reverse of the entry's own write and of the other
 * setters. Exporting write directly would swap the arguments of existing callers.
 */
export const setBreedPlans = (planType: string, plans: BreedPlan[] | null | undefined) =>
  breedPlans.write(plans, planType);
/**
 * A single list beside the lists by type above. Those add the type straight to 'breed_plan', so a
 * type of 's' would meet this key.
 */
export const { read: getBreederPlans, write: setBreederPlans } = jsonEntry<BreedPlan[]>('breed_plans');
export const { read: getBreedChain, write: setBreedChain } = jsonEntry<ChainPreview[]>('breed_chain');
export const { read: getLitterChain, write: setLitterChain } = jsonEntry<ChainPreview[]>('litter_chain');
/**
 * The value is unknown here because its shape depends on the key. The cast in getEvents holds as
 * long as writes go through setEvents, which demands the matching shape.
 */
const events = keyedJsonEntry<unknown>('events');
/** The weeks of the schedule's grid: the user's own, or those of each breeder or litter. */
export const getEvents = <Type extends TaskSubject>(type: Type) =>
  events.read(type) as Promise<WeeksOf[Type] | null>;
/**
 * The compiler checks the weeks against the type that is passed, so a breeder's weeks cannot be
 * stored under 'litter' unnoticed.
 */
export const setEvents = <Type extends TaskSubject>(weeks: WeeksOf[Type] | null | undefined, type: Type) =>
  events.write(weeks, type);
export const { read: getAllEvents, write: setAllEvents } = jsonEntry<Task[]>('all_events');
const calendarEvents = keyedJsonEntry<Task[]>('calendar_events');
/**
 * keyOf is exported too, for callers that need the storage key itself and should not spell it out
 * again.
 */
export const { read: getCalendarEvents, keyOf: calendarEventsKey } = calendarEvents;
/**
 * Puts the type first, as setBreedPlans does, and turns the order round for the entry.
 */
export const setCalendarEvents = (type: string, tasks: Task[] | null | undefined) =>
  calendarEvents.write(tasks, type);
export const { read: getBreederTimeLine, write: setBreederTimeLine } =
  keyedJsonEntry<Task[]>('breeder_timeline_');

// Pedigrees, cage cards, reports and dashboard
export const { read: getPadigree, write: setPadigree } = keyedJsonEntry<PedigreeTree>('padigree_');
export const { read: getKitList, write: setKitList } =
  keyedJsonEntry<{ id: Id; title: string; name?: string }[]>('kit_list');
export const { read: getTemplateList, write: setTemplateList } =
  jsonEntry<CageCardTemplate[]>('template_list');
/**
 * Goes past the entry and names its key again, so the two spellings must stay the same. The same
 * holds for task_ in margeTaskLitter.
 */
export const mergeTemplateList = (members: object) => deviceStorage.merge('template_list', members);
/**
 * Lists of templates by key, separate from the single 'template_list' above.
 */
export const { read: getTemplate, write: setTemplate } = keyedJsonEntry<CageCardTemplate[]>('template_');
export const { read: getTempleteFirstEntities, write: setTempleteFirstEntities } =
  jsonEntry<CageCardSampleRecords>('template_first_entities');
export const { read: getFiledList, write: setFiledList } = jsonEntry<CageCardFieldList>('filed_list');
export const { read: getCardBreeder, write: setCardBreeder } = keyedJsonEntry<Breeder[]>('card_breeders_');
export const { read: getCardLitter, write: setCardLitter } = keyedJsonEntry<CardLitter[]>('card_litters_');
const statistics = keyedJsonEntry<StatisticsAnswer>('statistics_');
/**
 * A range needs both ends: 'a' and 'b' give 'a_b'. With one of them missing the other is ignored,
 * and the call means the summary. Reader and writer both use this, so the same dates find the same
 * copy.
 */
const rangeOf = (from?: string | null, to?: string | null) => (from && to ? `${from}_${to}` : '');
/** Without both dates, the summary of the dashboard. */
export const getStatistics = (from?: string | null, to?: string | null) => statistics.read(rangeOf(from, to));
/**
 * The answer comes first because the dates are optional; leaving them out replaces the summary's
 * copy.
 */
export const setStatistics = (
  answer: StatisticsAnswer | null | undefined,
  from?: string | null,
  to?: string | null,
) => statistics.write(answer, rangeOf(from, to));
export const { read: getNotification, write: setNotification } =
  jsonEntry<TaskNotification[]>('notification');
/**
 * Besides read and write this exports update, for a change that starts from the stored count, such
 * as one less after a reading.
 */
export const {
  read: getUnseenCount,
  write: setUnseenCount,
  update: changeUnseenCount,
} = jsonEntry<number>('notification_unseen');
/**
 * Typed as unknown, so a caller has to test the value before using it.
 */
export const { read: getMessageLastType, write: setMessageLastType } = jsonEntry<unknown>('MSG_TYPE');
export const { read: getBlogPost, write: setBlogPost } = jsonEntry<BlogPost>('blogpost');

// Finance, contacts and health
export const {
  read: getLedgers,
  write: setLedgers,
  update: changeLedgers,
} = keyedJsonEntry<{
  /**
   * Only the rows are certain; the page count and the total may be missing from a copy.
   */
  ledgers: LedgerEntry[];
  totalPages?: number;
  total?: Figure;
}>('ledgers_');
export const { read: getLedgerCategories, write: setLedgerCategories } =
  jsonEntry<LedgerCategory[]>('ledger_categories');
/**
 * Here the contacts sit inside an object and may be missing, while the copies under
 * 'main_contact_list' are bare arrays.
 */
export const { read: getContacts, write: setContacts } = jsonEntry<{ contacts?: Contact[] }>('contact_list');
export const { read: getContactsMain, write: setContactsMain } =
  keyedJsonEntry<Contact[]>('main_contact_list');
/**
 * The key follows the prefix without a separator, as it does for treatments; adding one would
 * orphan the copies already stored.
 */
export const { read: getAilmentsHealth, write: setAilmentsHealth } =
  keyedJsonEntry<Ailment[]>('ailments_health');
export const { read: getTreatmentsHealth, write: setTreatmentsHealth } =
  keyedJsonEntry<Treatment[]>('treatments_health');

// The store-rating prompt
export { getReview, setIsReviewPopshow } from '#/core/rating/reviewState';
export { setReview } from '#/core/rating/setReview';

/** Before the app shows another farm: the rabbits of the old one must not stand among those of the new one. */
export async function forgetFarmRecords(): Promise<void> {
  // Must come before the removal: an answer still under way could otherwise store records of the
  // old farm after they were cleared.
  giveUpRequests();
  await removeFarmRecords();
}

/**
 * Clears the storage and the sign-in, but for the keys that `isKept` accepts. What is written after the call stays,
 * even if the caller doesn't wait.
 */
export async function clearAsync(isKept: (key: string) => boolean = () => false): Promise<void> {
  // Comes first for the same reason as in forgetFarmRecords: no late answer should fill the
  // storage again.
  giveUpRequests();
  // Started here but awaited only at the end, so the steps between run before the function first
  // yields. A caller that doesn't wait still finds the tokens' removal requested on return.
  // Without an argument isKept accepts no key, so everything goes.
  const emptying = deviceStorage.removeWhere((key) => !isKept(key));
  // The sign-in goes through TokenStorage and is dropped whatever isKept accepts.
  TokenStorage.removeAccessToken();
  TokenStorage.removeAuthorizationCode();
  setCrashUser(null);
  // Not waited for, so slow analytics cannot hold up the clearing.
  void forgetAnalyticsUser();
  // A failure to empty the device is logged and goes no further: the promise still resolves, and a
  // caller that needs to know is not told.
  await emptying.catch((error: unknown) => console.warn('The device was not emptied', error));
}
