import type { Attachment } from '#/api/breeders/Attachment';
import { BreederService } from '#/api/breeders/BreederService';
import type { Id, Paged } from '#/api/records';
import type { AttachmentSorting } from '#/core/enums/listChoices';
import type { PagedSource } from '#/core/hooks/PagedLoader';

const orders: Record<AttachmentSorting, string> = {
  'Date (asc)': 'created_at|asc',
  'Date (desc)': 'created_at|desc',
  'Title (asc)': 'title|asc',
  'Title (desc)': 'title|desc',
  'File (asc)': 'filename|asc',
  'File (desc)': 'filename|desc',
  'Description (asc)': 'description|asc',
  'Description (desc)': 'description|desc',
  'Size (asc)': 'filesize|asc',
  'Size (desc)': 'filesize|desc',
};

type AttachmentQuestion = {
  breederId: Id;
  search: string;
  sorting: AttachmentSorting;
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
      order: orders[sorting],
    }),
  pageOf: ({ items }) => items,
};
