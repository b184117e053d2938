import type { PregnancyCheck } from '#/api/breeding/PregnancyCheck';
import type { LedgerPage } from '#/api/finance/LedgerEntry';
import type { Litter } from '#/api/litters/Litter';
import { member } from '#/api/member';
import type { PedigreeBody, PedigreeEntry, PedigreeTree } from '#/api/pedigrees/PedigreeTree';
import type { Id, Outcome, Paged } from '#/api/records';
import type {
  ProductionAnswer,
  ProfileDetailAnswer,
  ProfileStatisticsAnswer,
} from '#/api/reports/ProfileStatistics';
import type { Task } from '#/api/tasks/Task';
import type { PedigreeSettings } from '#/core/settings/PedigreeSettings';
import { createOnce } from '#/core/records/createOnce';
import { withLock } from '#/core/records/withLock';
import type { Answer } from '#/core/requests/Answer';
import { ApiService } from '#/core/requests/ApiService';
import {
  del,
  delRecord,
  get,
  getRecord,
  getLong,
  getToChange,
  path,
  post,
  postForm,
  put,
} from '#/core/requests/endpoints';
import type { FormFields } from '#/core/requests/formBody';
import type { Query } from '#/core/requests/queryStringBuilder';
import { apiBaseUri } from '#/platform/buildSettings';
import type { Attachment } from './Attachment';
import type { Breeder, BreederBody, BreederList } from './Breeder';
import type { BreederCategory } from './BreederCategory';
import type { ImportedBreederRow } from './ImportedBreederRow';
import type { IncomingTransfer } from './IncomingTransfer';
import type { LineBreedingResult } from './LineBreedingResult';
import type { BreederButchering, BreederSale, ButcheringUndo } from './statusBodies';

/** The name for `withLock`, under which changes of this breeder wait for each other. */
export const breederRecord = (id: Id) => `breeder ${id}`;

/** Waits until no save of these breeders is under way: a save sends whole records, and would undo the change. */
const changeOf = <Data>(id: Id | Id[], request: () => Promise<Answer<Data>>) =>
  withLock([id].flat().map(breederRecord), request);

/** The breeders of the rabbitry, with their pedigrees, attachments and statistics. */
export const BreederService = {
  getBreeders: (query: Query) =>
    get<{ breeders?: Paged<Breeder>; message?: string }>('admin/breeders', query),
  getBreederList: (withAilments = false) =>
    getLong<BreederList>(withAilments ? 'admin/breeders/getList?ailments=1' : 'admin/breeders/getList'),
  getBreeder: (id: Id) => getRecord<Breeder>('breeder', path`admin/breeders/${id}?update_weight_format=true`),
  getEvents: (id: Id, archived = false) =>
    get<Task[]>(path`admin/breeders/${id}/events`, { archived: archived ? 1 : 0 }),
  getLittersByBreeder: (id: Id, query: Query) =>
    member(get<{ data?: Litter[] }>(path`admin/breeders/${id}/getLitters`, query), 'data'),
  getLedgersByBreeder: (query: Query) => get<LedgerPage>('admin/ledger/entries', query),
  getCategories: () => get<{ categories?: BreederCategory[] }>('admin/breeders/categories'),
  getFetchBreederData: (id: Id) => get<Breeder>(path`admin/fetchBreeder/${id}`),
  exportBreeders: () => get('admin/export'),
  createBreeder: createOnce({
    send: (breeder: BreederBody) => post<{ breeder?: Breeder }>('admin/breeders', breeder),
    ask: ({ name = '', sex = '' }, page): Promise<Answer<{ breeders?: Paged<Breeder> }>> =>
      get('admin/breeders', {
        ...{ page, perPage: 10, order: 'name|asc', sex, searchQuery: name.toLowerCase() },
        update_weight_format: true,
      }),
    pageOf: ({ breeders }) => breeders,
    entriesOf: ({ name, tattoo, sex, breed, cage, color }) => ({ name, tattoo, sex, breed, cage, color }),
    isNumbered: ({ tattoo }) => Boolean(tattoo),
    savedOf: (breeder) => ({ breeder }),
    correct: (stored, breeder) => put(path`admin/breeders/${stored.id}`, { ...stored, ...breeder }),
  }),
  /** Sends the whole record. Edits go through `saveBreeder`, which begins with the newest one. */
  update: (breeder: BreederBody & { id: Id }) => put<Breeder>(path`admin/breeders/${breeder.id}`, breeder),
  updateMultiple: (body: BreederBody & { breeders: Id[] }) =>
    changeOf(body.breeders, () => post<Outcome>('admin/breeders/multiple', body)),
  addManyBreeders: (body: { emptyBreeder: object; breeders: object[]; fields: Record<string, boolean> }) =>
    post<Outcome>('admin/breeders/bulk', body),
  deleteBreeder: (id: Id) => delRecord('breeder', path`admin/breeders/${id}`),
  deleteBreederMultiple: (body: { breeders: Id[] }) => del<Outcome>('admin/breeders/multiple', body),

  markAsCulled: (id: Id, body: { culled: boolean }) =>
    changeOf(id, () => post<Outcome>(path`admin/breeders/${id}/cull`, body, 'breeder')),
  markAsArchived: (id: Id, body: { archived: boolean }) =>
    changeOf(id, () => post<Outcome>(path`admin/breeders/${id}/archive`, body, 'breeder')),
  markAsDied: (id: Id, body: { died: boolean }) =>
    changeOf(id, () => post<Outcome>(path`admin/breeders/${id}/died`, body, 'breeder')),
  markAsSold: (id: Id, body: BreederSale | { sold: false }) =>
    changeOf(id, () => post<Outcome>(path`admin/breeders/${id}/sold`, body, 'breeder')),
  /** Sends whole records, so call it within `withLock` or `readModifyWrite`. */
  markAsButchered: (id: Id, body: BreederButchering | ButcheringUndo) =>
    post<Outcome>(path`admin/breeders/${id}/butch`, body),
  saveButcherValue: (id: Id, body: { value: number | string }) =>
    changeOf(id, () => post<Outcome>(path`admin/breeders/${id}/butcherValue`, body)),
  markAsCulledMultiple: (body: { breeders: Id[] }) =>
    changeOf(body.breeders, () => post<Outcome>('admin/breeders/multiple/cull', body)),
  markAsArchivedMultiple: (body: { breeders: Id[] }) =>
    changeOf(body.breeders, () => post<Outcome>('admin/breeders/multiple/archive', body)),
  markAsSoldMultiple: (body: { breeders: Id[]; email?: string; value: number | string }) =>
    changeOf(body.breeders, () => post<Outcome>('admin/breeders/multiple/sell', body)),

  transferBreeder: (id: Id, body: { email: string }) =>
    post<Outcome>(path`admin/breeders/${id}/transfer`, body),
  getTransferBreeder: () => get<{ breeders?: IncomingTransfer[] }>('admin/transfers/breeders'),
  climBreeder: (transferId: Id) =>
    getToChange<{ result?: { target: Breeder } }>(path`admin/transfer/${transferId}`),
  declineBreeder: (transferId: Id) => del(path`admin/transfer/${transferId}`),

  getDeathReasons: () => get<{ reasons?: string[] }>('admin/users/getDeathReasonsList'),
  addNewReason: (body: { name: string }) => post<Outcome>('admin/users/saveDeathReasonsList', body),
  saveDeathReason: (id: Id, body: { value: string; isSelected?: boolean }) =>
    changeOf(id, () => post<Outcome>(path`admin/breeders/${id}/deathReasonValue`, body, 'breeder')),

  /** The suffix is the query text: "?generations=" and their number, then "&pedigree_id=" for an ancestor's own. */
  getPedigreesByBreeder: (id: Id, suffix = '') =>
    get<PedigreeTree>(path`admin/breeders/${id}/getPedigree` + suffix),
  getPedigreesByLitter: (kitId: Id, suffix = '') =>
    get<PedigreeTree>(path`admin/kits/${kitId}/getPedigree` + suffix),
  getPedigree: (id: Id) => get<PedigreeEntry>(path`admin/pedigrees/${id}`),
  savePedigree: (entry: PedigreeBody) =>
    put<PedigreeEntry>(path`admin/pedigrees/${entry.id ?? entry.rabbit_breeder_id ?? ''}`, entry),
  getPedigreeOptions: (excludeId: Id, archived: boolean) =>
    get<{ options?: { id: Id; title: string }[] }>('admin/pedigrees/copy/options', {
      type: 'kit',
      exclude: excludeId,
      archived,
    }),
  copyPedigrees: (body: { from: Id; line: string; to: Id; type: 'kit' | 'breeder' }) =>
    post<Outcome>('admin/pedigrees/copy', body),
  importPedigrees: (fields: FormFields) => postForm<PedigreeTree>('admin/import/pedigree', fields),
  saveImportPedigrees: (body: { breeder_id: Id; generations: PedigreeTree }) =>
    post<Outcome>('admin/pedigrees/saveImported', body),
  savePedigreeSettings: (userId: Id, settings: PedigreeSettings) =>
    post<Outcome>(path`admin/users/${userId}/pedigree/settings`, settings),
  /** The address is that of the animal's PDF: "admin/breeders/" or "admin/kits/", its id and "/pdf/email". */
  emailPedigrees: (address: string, body: { email: string; id: Id }) => post<Outcome>(address, body),

  getAttachment: (query: Query) => get<{ items?: Paged<Attachment> }>('admin/attachments', query),
  addAttachment: (fields: FormFields) => postForm<Outcome>('admin/attachments', fields),
  updateAttachment: (id: Id, body: { title: string; description: string }) =>
    put<Outcome>(path`admin/attachments/${id}`, body),
  deleteAttachment: (id: Id) => del<{ result?: boolean }>(path`admin/attachments/${id}`),
  /** A temporary address of the file; undefined when the request failed. */
  getAttachmentUrl: (id: Id, forDownload = false) =>
    ApiService.getRequestString(
      apiBaseUri + path`admin/attachments/${id}/url` + (forDownload ? '?attachment=1' : ''),
    ),

  importBreeder: (fields: FormFields) =>
    postForm<{ breeders?: ImportedBreederRow[]; message?: string }>('admin/import', fields),
  getProfileStatistics: (id: Id, from: string, to: string, isLitter = false) =>
    get<ProfileStatisticsAnswer>(
      isLitter ? 'admin/reports/litter-profile-statistics' : 'admin/reports/profile-statistics',
      from && to ? { from, to, id } : { id },
    ),
  getProfileStatisticsDetail: (id: Id, from: string, to: string, isLitter = false) =>
    get<ProfileDetailAnswer>(
      isLitter ? 'admin/reports/litter-profile' : 'admin/reports/profile',
      from && to ? { from, to, id } : { id },
    ),
  getLitterProduction: <IsLitter extends boolean = false>(id: Id, isLitter?: IsLitter) =>
    get<ProductionAnswer<IsLitter>>(
      isLitter ? path`admin/reports/litter/${id}/production` : path`admin/reports/${id}/litter/production`,
    ),
  pregnancyCheckAdd: (eventId: Id, body: PregnancyCheck) =>
    post<Outcome>(path`admin/events/${eventId}/pregnancy-check`, body),
  lineBreedingGet: (body: { buck_id: Id; doe_id: Id }) =>
    post<LineBreedingResult>('admin/breeders/line-breeding', body),
};
