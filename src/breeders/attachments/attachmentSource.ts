import type { Attachment } from '#/api/breeders/Attachment';
import { BreederService } from '#/api/breeders/BreederService';
import type { Id, Paged } from '#/api/records';
import { AttachmentSorting } from '#/core/enums/listChoices';
import type { PagedSource } from '#/core/hooks/PagedLoader';

const labels = AttachmentSorting.Enum;

const orders: Record<string, string> = {
  [labels.DateAscending]: 'created_at|asc',
  [labels.DateDescending]: 'created_at|desc',
  [labels.TitleAscending]: 'title|asc',
  [labels.TitleDescending]: 'title|desc',
  [labels.FileAscending]: 'filename|asc',
  [labels.FileDescending]: 'filename|desc',
  [labels.DescriptionAscending]: 'description|asc',
  [labels.DescriptionDescending]: 'description|desc',
  [labels.SizeAscending]: 'filesize|asc',
  [labels.SizeDescending]: 'filesize|desc',
};

type AttachmentQuestion = {
  breederId: Id;
  search: string;
  /** What the user chose among `AttachmentSorting`. */
  sorting: string;
};

/** The documents of a breeder, as the server lists them. */
export const attachmentSource: PagedSource<Attachment, AttachmentQuestion, { items?: Paged<Attachment> }> = {
  endThreshold: 1,
  ask: ({ breederId, search, sorting }, page) =>
    BreederService.getAttachment({
      page,
      searchQuery: search,
      associatedId: breederId,
      associatedType: 'breeder',
      order: orders[sorting] ?? 'title|asc',
    }),
  pageOf: ({ items }) => items,
};
