import type { Breeder } from '../records/Barn';
import type { Format } from '../records/Format';

/** A breeder as pickers and records that name it need it. */
export const briefBreeder = (breeder: Breeder, format: Format) => ({
  id: breeder.id,
  name: breeder.name,
  prefix: breeder.prefix,
  tattoo: breeder.tattoo,
  sex: breeder.sex,
  breed: breeder.breed,
  color: breeder.color,
  cage: breeder.cage,
  token: breeder.token,
  category_id: breeder.category_id,
  date_of_birth: format.day(breeder.date_of_birth),
  image: format.picture(breeder.image, 'media/breeders/default.jpg'),
  archived: breeder.archived,
  culled: breeder.culled,
  died: breeder.died,
  butchered: breeder.butchered,
  sold_at: format.stamp(breeder.sold_at),
});
