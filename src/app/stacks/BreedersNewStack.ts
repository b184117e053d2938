import { makeStack } from '#/app/navigation/makeStack';
import { plainScreen } from '#/app/navigation/plainScreen';
import { sharedRoutes } from '#/app/stacks/sharedRoutes';

const ParentPicker = plainScreen('Parent Picker');
const CategoryPicker = plainScreen('Category Picker');

export const BreedersNewStack = makeStack({
  Breeders: plainScreen('Breeders'),
  FiltersNew: plainScreen('Filters New'),
  CreateBreeder: plainScreen('Create Breeder'),
  ImportBreeders: plainScreen('Import Breeders'),
  ParentPicker,
  BreederProfile: sharedRoutes.BreederProfile,
  BreederReportBirthNew: plainScreen('Report Birth'),
  SelectBreederPlan: plainScreen('Select Breeding Plan'),
  PrintCageCard: sharedRoutes.PrintCageCard,
  NewPedigree: plainScreen('Pedigree'),
  ButcherBreeder: plainScreen('Butcher Breeder'),
  CreateOrUpdateAttachment: plainScreen('Create Or Update Attachment'),
  ImageCropPicker: plainScreen('Image Crop Picker'),
  ActionBreederPicker1: plainScreen('Action Breeder Picker1'),
  CreateBreedersStack1: plainScreen('Create Breeders Stack1'),
  AddManyBreeders: plainScreen('Add Many Breeders'),
  BreederFields: plainScreen('Breeder Fields'),
  BreederBirthCertificate: plainScreen('Birth Certificate'),
  CategoryPicker,
  MotherPicker: ParentPicker,
  EditLitter: plainScreen('Edit Litter'),
  LitterProfile: sharedRoutes.LitterProfile,
  FilterCategoryPicker: CategoryPicker,
  StatusPickerBreeder: plainScreen('Status Picker Breeder'),
  StatusPicker: plainScreen('Status Picker'),
  KitListing: sharedRoutes.KitListing,
});
