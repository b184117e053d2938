import type { Breeder } from '#/api/breeders/Breeder';
import type { Kit } from '#/api/kits/Kit';
import { allKits } from '#/api/kits/KitService';
import type { GroupWeighing, KitsSale, KitWeighing } from '#/api/kits/kitGroups';
import type { Id, Outcome, Paged } from '#/api/records';
import { withLock } from '#/core/records/withLock';
import { del, get, path, post, put } from '#/core/requests/endpoints';
import type { Query } from '#/core/requests/queryStringBuilder';
import type { Cage } from './Cage';
import type {
  CageCardFieldList,
  CageCardSampleRecords,
  CageCardTemplate,
  CageCardTemplatePage,
  CardLitter,
} from './CageCardTemplate';

/** Cages with their kits, and the cards that hang on them. */
export const CageCardService = {
  getTemplates: (page?: number | null, type?: string | null) => {
    const query = { ...(page && { page }), ...(type && { type }) };
    return get<CageCardTemplatePage>('admin/cage-cards/templates', page || type ? query : undefined);
  },
  getAllCage: (query: Query) => get<{ cages?: Paged<Cage> }>('admin/cages', query),
  getCageWeigth: (id: Id) => get<Kit[]>(path`admin/cages/${id}/weigh?animal_type=rabbitkit`),
  saveCageWeigth: (id: Id, body: GroupWeighing) => post<Outcome>(path`admin/cages/${id}/weigh/bulk`, body),
  saveCageAllWeigthData: (id: Id, body: KitWeighing) => post<Outcome>(path`admin/cages/${id}/weigh`, body),
  saveCage: (id: Id, body: KitsSale) => post<Outcome>(path`admin/cages/${id}/sell`, body),
  /** Whether the address may receive the rabbit's data: only the answer's `message` tells. */
  checkTransferrable: (id: Id, body: { email: string }, isBreeder = false) =>
    post<Outcome>(
      isBreeder ? path`admin/breeders/${id}/transfer/check` : path`admin/kits/${id}/transfer/check`,
      body,
    ),
  getKitsCage: (id: Id) => get<Kit[]>(path`admin/cages/${id}/getKits`),
  /** A cage is a label on its kits. */
  setCage: (body: { cages: Id[]; name: string }) =>
    withLock(allKits, () => post<Outcome>('admin/cages/multiple', body)),
  deleteCage: (body: { cages: Id[] }) => withLock(allKits, () => del<Outcome>('admin/cages/multiple', body)),

  getFieldsList: () => get<CageCardFieldList>('admin/cage-cards/fields-list'),
  getFirstEntities: () => get<CageCardSampleRecords>('admin/cage-cards/first-entities'),
  add: (template: CageCardTemplate) => post('admin/cage-cards/templates', template),
  update: (template: CageCardTemplate) => put(path`admin/cage-cards/templates/${template.id}`, template),
  copy: (id: Id) => post(path`admin/cage-cards/templates/${id}/copy`, null),
  delete: (id: Id) => del(path`admin/cage-cards/templates/${id}`),
  print: (templateId: Id, ids: string) => get(path`admin/cage-cards/print-batch/${templateId}/` + ids),
  getBreeders: (filter: Id, category: Id) =>
    get<Breeder[]>('admin/cage-cards/breeders', { filter, category }),
  getLitters: () => get<CardLitter[]>('admin/cage-cards/litters'),
};
