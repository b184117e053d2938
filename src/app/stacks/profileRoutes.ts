/*
 * Maps route names to screens for stacks to spread into their own route lists. Each entry hands
 * `lazyScreen` a loader with a dynamic import, so a screen's module is asked for when that loader
 * runs and not when this map is read. The names are what the stacks register, so renaming a key
 * breaks navigation to it.
 */
import { lazyScreen } from '#/app/navigation/lazyScreen';

/**
 * Made once and listed below as both `PrintCageCard` and `PrintCageCard2`, so the two names open
 * the very same component. Two separate `lazyScreen` calls would give two components for one
 * screen.
 */
const PrintCageCard = lazyScreen(
  async () => (await import('#/cages/cards/PrintCageCardScreen')).PrintCageCardScreen,
);

/**
 * The profiles of breeders and litters, and what they open. Each stack that shows one has them all, so that the way
 * back leads to it.
 */
export const profileRoutes = {
  BreederProfile: lazyScreen(
    async () => (await import('#/app/profiles/BreederProfileScreen')).BreederProfileScreen,
  ),
  LitterProfile: lazyScreen(
    async () => (await import('#/app/profiles/LitterProfileScreen')).LitterProfileScreen,
  ),
  EditKitNew: lazyScreen(async () => (await import('#/kits/editor/EditKitNewScreen')).EditKitNewScreen),
  NewPedigree1: lazyScreen(async () => (await import('#/pedigree/view/NewPedigree')).NewPedigree),
  PrintCageCard2: PrintCageCard,
  CreateBreeder: lazyScreen(
    async () => (await import('#/breeders/editor/CreateBreederScreen')).CreateBreederScreen,
  ),
  CategoryPicker: lazyScreen(
    async () => (await import('#/breeders/categories/CategoryPickerScreen')).CategoryPickerScreen,
  ),
  ParentPicker: lazyScreen(
    async () => (await import('#/breeders/pickers/ParentPickerScreen')).ParentPickerScreen,
  ),
  CreateOrUpdateAttachment: lazyScreen(
    async () =>
      (await import('#/breeders/attachments/CreateOrUpdateAttachmentScreen')).CreateOrUpdateAttachmentScreen,
  ),
  ScheduleBreed: lazyScreen(
    async () => (await import('#/breeding/schedule/ScheduleBreedScreen')).ScheduleBreedScreen,
  ),
  BuckOrDoePicker: lazyScreen(
    async () => (await import('#/breeding/pickers/BuckOrDoePickerScreen')).BuckOrDoePickerScreen,
  ),
  BreederReportBirthNew: lazyScreen(
    async () => (await import('#/breeding/birth/BreederReportBirthNewScreen')).BreederReportBirthNewScreen,
  ),
  SelectBreederPlan: lazyScreen(
    async () => (await import('#/breeding/pickers/SelectBreederPlanScreen')).SelectBreederPlanScreen,
  ),
  PrintCageCard,
  KitListing: lazyScreen(async () => (await import('#/kits/listing/KitListingScreen')).KitListingScreen),
};
