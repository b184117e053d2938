import { lazyScreen } from '#/app/navigation/lazyScreen';
import { sharedRoutes } from '#/app/stacks/sharedRoutes';

/** What a breeder's profile opens. Each stack that shows one has them all, so that the way back leads to it. */
export const profileRoutes = {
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
  PrintCageCard: sharedRoutes.PrintCageCard,
  KitListing: sharedRoutes.KitListing,
};
