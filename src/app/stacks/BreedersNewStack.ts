import { lazyScreen } from '#/app/navigation/lazyScreen';
import { makeStack } from '#/app/navigation/makeStack';
import { profileRoutes } from '#/app/stacks/profileRoutes';

export const BreedersNewStack = makeStack({
  Breeders: lazyScreen(async () => (await import('#/breeders/list/BreedersScreen')).BreedersScreen),
  FiltersNew: lazyScreen(async () => (await import('#/breeders/filters/FiltersNewScreen')).FiltersNewScreen),
  ImportBreeders: lazyScreen(
    async () => (await import('#/breeders/many/ImportBreedersScreen')).ImportBreedersScreen,
  ),
  ...profileRoutes,
  NewPedigree: lazyScreen(async () => (await import('#/pedigree/view/NewPedigree')).NewPedigree),
  BreederBirthCertificate: lazyScreen(
    async () =>
      (await import('#/kits/certificate/BreederBirthCertificateScreen')).BreederBirthCertificateScreen,
  ),
  ButcherBreeder: lazyScreen(
    async () => (await import('#/breeders/butcher/ButcherBreederScreen')).ButcherBreederScreen,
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
  MotherPicker: profileRoutes.ParentPicker,
  EditLitter: lazyScreen(async () => (await import('#/litters/editor/EditLitterScreen')).EditLitterScreen),
  FilterCategoryPicker: profileRoutes.CategoryPicker,
  StatusPickerBreeder: lazyScreen(
    async () => (await import('#/breeders/filters/StatusPickerBreederScreen')).StatusPickerBreederScreen,
  ),
  StatusPicker: lazyScreen(
    async () => (await import('#/breeders/many/StatusPickerScreen')).StatusPickerScreen,
  ),
});
