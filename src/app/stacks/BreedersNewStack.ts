import { lazyScreen } from '#/app/navigation/lazyScreen';
import { makeStack } from '#/app/navigation/makeStack';
import { plainScreen } from '#/app/navigation/plainScreen';
import { sharedRoutes } from '#/app/stacks/sharedRoutes';

const ParentPicker = lazyScreen(
  async () => (await import('#/breeders/pickers/ParentPickerScreen')).ParentPickerScreen,
);
const CategoryPicker = lazyScreen(
  async () => (await import('#/breeders/categories/CategoryPickerScreen')).CategoryPickerScreen,
);

export const BreedersNewStack = makeStack({
  Breeders: lazyScreen(async () => (await import('#/breeders/list/BreedersScreen')).BreedersScreen),
  FiltersNew: lazyScreen(async () => (await import('#/breeders/filters/FiltersNewScreen')).FiltersNewScreen),
  CreateBreeder: lazyScreen(
    async () => (await import('#/breeders/editor/CreateBreederScreen')).CreateBreederScreen,
  ),
  ImportBreeders: lazyScreen(
    async () => (await import('#/breeders/many/ImportBreedersScreen')).ImportBreedersScreen,
  ),
  ParentPicker,
  BreederProfile: sharedRoutes.BreederProfile,
  BreederReportBirthNew: plainScreen('Report Birth'),
  SelectBreederPlan: plainScreen('Select Breeding Plan'),
  PrintCageCard: sharedRoutes.PrintCageCard,
  NewPedigree: plainScreen('Pedigree'),
  ButcherBreeder: lazyScreen(
    async () => (await import('#/breeders/butcher/ButcherBreederScreen')).ButcherBreederScreen,
  ),
  CreateOrUpdateAttachment: lazyScreen(
    async () =>
      (await import('#/breeders/attachments/CreateOrUpdateAttachmentScreen')).CreateOrUpdateAttachmentScreen,
  ),
  ImageCropPicker: lazyScreen(
    async () => (await import('#/ui/photos/ImageCropPickerScreen')).ImageCropPickerScreen,
  ),
  ActionBreederPicker1: lazyScreen(
    async () => (await import('#/breeders/pickers/ActionBreederPicker1Screen')).ActionBreederPicker1Screen,
  ),
  CreateBreedersStack1: lazyScreen(
    async () => (await import('#/breeders/many/CreateBreedersStack1Screen')).CreateBreedersStack1Screen,
  ),
  AddManyBreeders: lazyScreen(
    async () => (await import('#/breeders/many/AddManyBreedersScreen')).AddManyBreedersScreen,
  ),
  BreederFields: lazyScreen(
    async () => (await import('#/breeders/many/BreederFieldsScreen')).BreederFieldsScreen,
  ),
  BreederBirthCertificate: plainScreen('Birth Certificate'),
  CategoryPicker,
  MotherPicker: ParentPicker,
  EditLitter: plainScreen('Edit Litter'),
  LitterProfile: sharedRoutes.LitterProfile,
  FilterCategoryPicker: CategoryPicker,
  StatusPickerBreeder: lazyScreen(
    async () => (await import('#/breeders/filters/StatusPickerBreederScreen')).StatusPickerBreederScreen,
  ),
  StatusPicker: lazyScreen(
    async () => (await import('#/breeders/many/StatusPickerScreen')).StatusPickerScreen,
  ),
  KitListing: sharedRoutes.KitListing,
  // Opened from here, they would otherwise lead into the stack of another tab.
  ScheduleBreed: sharedRoutes.ScheduleBreed,
  BuckOrDoePicker: sharedRoutes.BuckOrDoePicker,
});
