import type { Attachment } from '#/api/breeders/Attachment';
import type { Breeder } from '#/api/breeders/Breeder';
import type { ImportedBreederRow } from '#/api/breeders/ImportedBreederRow';
import type { BreedPlan } from '#/api/breeding/BreedPlan';
import type { Cage } from '#/api/cages/Cage';
import type { Contact } from '#/api/finance/Contact';
import type { LedgerCategoryChoice } from '#/api/finance/LedgerCategory';
import type { CageCardFields, CageCardTemplate } from '#/api/cages/CageCardTemplate';
import type { Litter } from '#/api/litters/Litter';
import type { Kit } from '#/api/kits/Kit';
import type { Day } from '#/core/dates/Day';
import type { ActionType } from '#/core/enums/recordActions';
import type { ReportTypes } from '#/core/enums/statistics';
import type { PickedImage } from '#/platform/photoLibrary';
import type { BreederFilter } from '#/ui/tables/BreederFilter';
import type { BreedChain } from '#/core/settings/BreedChain';
import type { FeatureFlag, HelpSection, User } from '#/core/settings/UserSettings';

type None = undefined;
type Id = number | string;
type AfterSave = { afterSave?: () => void };
type Named = { name: string };

/** Every route of the app with its parameters. A route that several stacks register takes the same ones in each. */
export type RootParamList = {
  // The root stack
  LaunchScreen: None;
  AuthPage: None;
  RootPageNew: None;
  ScanQRCodeMenu: { isFocused?: boolean } | None;
  General1: SettingsParams;
  QueueList: None;

  // The tabs, some of them also routes of other stacks
  Dashboard: None;
  BreedersNew: None;
  Litters: None;
  ScheduleTasksNew: { isOffline?: boolean; fromMenu?: boolean } | None;
  MenuList: (MenuScreen & { initial: false }) | None;

  // Signing in
  Home: None;
  Login: None;
  Signup: None;
  ForgotPassword: None;

  // Dashboard and tasks
  Dashoboard: None;
  CreateTask: { isNew?: boolean; afterSave?: () => void } | None;
  ScheduleTasks: { isOffline?: boolean; fromMenu?: boolean } | None;

  // Breeders
  Breeders: None;
  FiltersNew: { filterOptions: BreederFilter; onSubmit: (filter: BreederFilter) => void };
  CreateBreeder: ({ breeder?: Breeder; isMultiple?: boolean; breederArray?: Breeder[] } & AfterSave) | None;
  ImportBreeders: None;
  ParentPicker: ParentPickerParams;
  MotherPicker: ParentPickerParams;
  BreederProfile: BreederProfileParams;
  BreederProfileR: BreederProfileParams;
  BreederBirthCertificate: { id: Id; isKit?: boolean; title?: string };
  BreederReportBirthNew: None;
  SelectBreederPlan: { onSelect?: (plan: BreedPlan) => void } | None;
  PrintCageCard: PrintCageCardParams | None;
  NewPedigree: { id: Id; token?: string; title?: string; breederProfile?: Breeder } & AfterSave;
  ButcherBreeder: { breeder: Breeder } & AfterSave;
  CreateOrUpdateAttachment: { associatedId: Id; attachment?: Attachment; onCompleted?: () => void };
  ImageCropPicker: {
    image: Pick<PickedImage, 'path' | 'mime' | 'filename'> & { width?: number; height?: number };
    onSelectedImage?: (image: PickedImage) => void;
  };
  ActionBreederPicker1: {
    isDoe?: boolean;
    selectedId?: Id;
    onSelect?: (choice: { id: Id; name: string }) => void;
  };
  CreateBreedersStack1: {
    selectedFields: { id: number }[];
    /** As it was typed. */
    breedersCount: number | string;
    breederData?: ImportedBreederRow[];
  };
  AddManyBreeders: None;
  BreederFields: { breedersCount?: number } | None;
  CategoryPicker: CategoryPickerParams;
  FilterCategoryPicker: CategoryPickerParams;
  StatusPickerBreeder: { selectedId?: Id; onSelect?: (status: BreederFilter['status']) => void };
  StatusPicker: {
    status: { id?: number; name?: string };
    date?: Day | null;
    changeStatus: (status: { id: number; name: string }, date: Day) => void;
  };

  // Litters and kits
  EditLitter: { litter?: Litter; loadLitters?: (status: string) => void } | None;
  LitterProfile: { litterId: Id; litterDetail?: Litter; loadLitters?: (status: string) => void };
  KitListing: { isLiveKit?: boolean; isBuck?: string; breeder?: Breeder } | None;
  PrintCageCard2: PrintCageCardParams | None;
  EditKitNew: EditKitParams;
  NewPedigree1: { id: Id; token?: string; isKit?: boolean; title?: string } & AfterSave;
  CageCardsKitsDetailes: { cage: Cage };
  KitsPicker: CategoryPickerParams;
  ButcherLitter: None;

  // Breeding
  BuckOrDoePicker: BuckOrDoePickerParams | None;
  ScheduleBreed: ({ buck?: Breeder; doe?: Breeder } & AfterSave) | None;

  // Cage cards
  CageCards: None;
  CreateOrUpdateCageCard:
    { template?: CageCardTemplate; onSave?: (template: CageCardTemplate) => void } | None;
  CreateOrUpdateTemplate: {
    template: CageCardTemplate;
    /** The template before any change, which may be incomplete; undefined for a new one. */
    before?: Partial<CageCardTemplate>;
    /** Gets the layout after each change, so that it isn't lost when the user goes back. */
    keepFields?: (fields: CageCardFields) => void;
    onSave?: (template: CageCardTemplate) => void;
  };

  // Reports
  Reports: None;
  ReportsNew: None;
  ReportDetailNew: { type: ReportTypes };
  DateRangeView: {
    headerTitle?: string;
    from?: Date | string;
    to?: Date | string;
    onDone?: (from: Date | undefined, to: Date | undefined) => void;
  };
  ProductionDetailsReport: None;

  // Finance
  Ledgers: { type?: string } | None;
  LedgersScreen: None;
  SharedLedgers: { breeder?: Breeder; litter?: Litter } | None;
  LedgerCategories2: { type?: string } | None;
  PickCategory: {
    categories: readonly LedgerCategoryChoice[];
    selectedId: number | null;
    onSelect: (category: LedgerCategoryChoice) => void;
  };
  BreederOrLitterPicker: {
    categoryType: 'Breeders' | 'Litters';
    selectedId?: Id;
    onSelect: (record: { id: number; searchName: string }) => void;
  };
  ContactNavigation: { type?: string } | None;
  Contacts: { type?: string } | None;
  ContactPicker: { selectedContactId?: number | null; onSelect: (contact: Contact) => void };
  /** Without a contact it makes a new one. The opener gets what the server has saved. */
  CreateOrUpdateContact: { contact?: Contact; loadContact?: (saved: Contact | null) => void } | None;
  Picker: {
    title: string;
    options: readonly Named[];
    selectedOption?: Named;
    changeOption: (option: Named) => void;
  };

  // The More menu
  MenuList1: None;
  SettingScheduleNew: SettingsParams & ChainLists & { isNewUi?: boolean };
  SettingPedigree: SettingsParams & ChainLists;
  HealthView: None;
  DeleteDataInfo: None;
  AccountSettings: None;
  ChangePassword: None;
  ReferralsNew: None;
  Referrals: None;
  Fram: None;
  Users: None;
  Roles: None;
};

/** A screen of the More menu, to be opened from elsewhere. */
export type MenuScreen =
  | { screen: 'CageCards' }
  | { screen: 'Fram' }
  | { screen: 'ContactNavigation'; params: RootParamList['ContactNavigation'] }
  | { screen: 'SettingScheduleNew'; params: RootParamList['SettingScheduleNew'] }
  | { screen: 'SettingPedigree'; params: RootParamList['SettingPedigree'] };

type SettingsParams = {
  key?: string;
  /** The account as the menu knows it. */
  userData?: User;
  /** Takes the account as the server has accepted it, and what else its answer held. */
  AfterSave?: (user: User, features?: FeatureFlag[] | null, helpSection?: HelpSection | null) => void;
};

type ChainLists = { chainsData: BreedChain[]; litChains: BreedChain[]; treatChains: BreedChain[] };

/** A category, or any other record that has a name. */
export type CategoryChoice = { id: Id; name: string; isSelected?: boolean };

export type CategoryPickerParams = {
  /** The list to offer, in place of the user's categories. One that the user names is put into this very list. */
  categories?: CategoryChoice[];
  selectedCategory?: CategoryChoice | null;
  showAdd?: boolean;
  headerTitle?: string;
  onSelect?: (category: CategoryChoice) => void;
};

export type ParentPickerParams = {
  parentType: 'Father' | 'Mother';
  selectedParentId?: Id;
  breederId?: Id;
  isBuckOrDoePicker?: boolean;
  copyFrom?: boolean;
  onSelect?: (parentType: 'Father' | 'Mother', parent: Breeder) => void;
};

/** A buck or a doe as a picker hands it over; only its id if the user keeps the earlier choice. */
export type ParentChoice = Partial<Breeder> & { searchName?: string };

/** What cards to print: those of one record, or those that the user marks. */
export type PrintCageCardParams = {
  selctedBreeder?: Breeder;
  selectedLitter?: Litter;
  /** The kind of templates to offer; all without it. */
  taskType?: string;
  /** Only this template is offered. */
  selectedTemplate?: CageCardTemplate;
};

type BuckOrDoePickerParams = {
  isBuckPicker?: boolean;
  /** Only breeders that can be paired. The list is then stored on the device, for use without a network. */
  isFromBreed?: boolean;
  selectedId?: number;
  onSelect?: (choice: { id?: number; name?: string }, isBuckPicker: boolean, breeder: ParentChoice) => void;
};

export type EditKitParams = {
  /** For a new kit, what it takes over from its litter. */
  kit: Partial<Kit>;
  isNewKit?: boolean;
  litterId: Id;
  litter?: Litter;
  /** Reloads the opener's kits. */
  refreshKits?: () => unknown;
  /** Reloads the opener's litter. */
  updateLitter?: () => unknown;
};

export type BreederProfileParams = {
  id: Id;
  breederName?: string;
  breederData?: Breeder;
  rootIsKit?: boolean;
  /** The action that the profile has finished; none after an edit. */
  afterSave?: (action?: ActionType) => void;
};
