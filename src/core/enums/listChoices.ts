import { choices } from '#/core/enums/choices';

export const BreederSorting = choices({
  ID: 'ID',
  Name: 'Name',
  NameDesc: 'Name (desc)',
  Cage: 'Cage',
  Breed: 'Breed',
  AgeAscending: 'Age (asc)',
  AgeDescending: 'Age (desc)',
});
export type BreederSorting = (typeof BreederSorting.Types)[number];

export const LitterSorting = choices({
  ID: 'ID',
  IDDesc: 'ID (desc)',
  AgeAscending: 'Age (asc)',
  AgeDescending: 'Age (desc)',
  CageAsc: 'Cage (asc)',
  CageDesc: 'Cage (desc)',
});
export type LitterSorting = (typeof LitterSorting.Types)[number];

export const LitterFilter = choices({
  All: 'All',
  Active: 'Active',
  Butchered: 'Butchered',
  Archived: 'Archived',
  Inactive: 'Inactive',
});

export const KitsSorting = choices({
  ID: 'ID',
  BornAscending: 'Born (asc)',
  BornDescending: 'Born (desc)',
});
export type KitsSorting = (typeof KitsSorting.Types)[number];

export const LedgerSorting = choices({
  DateDescending: 'Date (desc)',
  DateAscending: 'Date (asc)',
  Name: 'Name',
  Category: 'Category',
  AmountAscending: 'Amount (asc)',
  AmountDescending: 'Amount (desc)',
});
export type LedgerSorting = (typeof LedgerSorting.Types)[number];

export const LedgerFilter = choices({
  All: 'All',
  Income: 'Income',
  Expenses: 'Expenses',
  Archive: 'Archive',
});
export type LedgerFilter = (typeof LedgerFilter.Types)[number];

export const ContactFilter = choices({
  All: 'All',
  Archived: 'Archive',
});

export const ContactSorting = choices({
  DateDescending: 'Date (desc)',
  DateAscending: 'Date (asc)',
});
export type ContactSorting = (typeof ContactSorting.Types)[number];

export const AttachmentSorting = choices({
  DateAscending: 'Date (asc)',
  DateDescending: 'Date (desc)',
  TitleAscending: 'Title (asc)',
  TitleDescending: 'Title (desc)',
  FileAscending: 'File (asc)',
  FileDescending: 'File (desc)',
  DescriptionAscending: 'Description (asc)',
  DescriptionDescending: 'Description (desc)',
  SizeAscending: 'Size (asc)',
  SizeDescending: 'Size (desc)',
});
export type AttachmentSorting = (typeof AttachmentSorting.Types)[number];

/** The kind of an entry; a single expense is an "Expense", while its list filter says "Expenses". */
export const LedgerType = {
  Enum: {
    Income: 'Income',
    Expense: 'Expense',
    Archive: 'Archive',
  },
} as const;

export const ContactType = {
  Enum: {
    All: 'All',
    Archive: 'Archive',
    Lead: 'Lead',
    Vendor: 'Vendor',
    Customer: 'Customer',
  },
} as const;

/** Which breeders get cage cards: `id` is what the server reads, `name` what the picker shows. */
export const PrintCageCardFilter = {
  Types: [
    { id: 'all', name: 'All' },
    { id: 'buck', name: 'Bucks' },
    { id: 'doe', name: 'Does' },
    { id: 'categories', name: 'Categories' },
  ],
  Enum: { All: 'all', Categories: 'categories' },
} as const;
