import { lazyScreen } from '#/app/navigation/lazyScreen';
import { sharedRoutes } from '#/app/stacks/sharedRoutes';

/**
 * The profiles of breeders and litters, and what they open. Each stack that shows one has them all, so that the way
 * back leads to it.
 */
export const profileRoutes = {
  BreederProfile: sharedRoutes.BreederProfile,
  LitterProfile: sharedRoutes.LitterProfile,
  EditKitNew: lazyScreen(async () => (await import('#/kits/editor/EditKitNewScreen')).EditKitNewScreen),
  NewPedigree1: lazyScreen(async () => (await import('#/pedigree/view/NewPedigree')).NewPedigree),
  PrintCageCard2: sharedRoutes.PrintCageCard,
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
  ScheduleBreed: sharedRoutes.ScheduleBreed,
  BuckOrDoePicker: sharedRoutes.BuckOrDoePicker,
  BreederReportBirthNew: lazyScreen(
    async () => (await import('#/breeding/birth/BreederReportBirthNewScreen')).BreederReportBirthNewScreen,
  ),
  SelectBreederPlan: lazyScreen(
    async () => (await import('#/breeding/pickers/SelectBreederPlanScreen')).SelectBreederPlanScreen,
  ),
  PrintCageCard: sharedRoutes.PrintCageCard,
  KitListing: sharedRoutes.KitListing,
};
