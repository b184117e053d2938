import type { PedigreeEntry } from '#/api/pedigrees/PedigreeTree';
import { Images } from '#/ui/tables/Images';

/** What a card shows of an animal; pedigrees have a picture of their own for those without a photo. */
export const photoOf = ({ image }: PedigreeEntry) =>
  image?.path ? image : { path: Images.defaultNewPedigree };
