/*
 * Stores small files with a title and description, each tied by `associated_id` to another record.
 * Handlers look an attachment up in the barn, check what was sent and answer through `show`, which
 * swaps the raw content for its size and a thumbnail address. Addresses are made on demand by
 * handing the content to `storeUpload`.
 */
import { refused, Reply } from '../http/Reply';
import type { AccountCall, Routes } from '../http/router';
import type { Attachment } from '../records/Barn';
import { finds, pageOf, sorted } from '../records/pages';
import { number, text } from '../records/values';
import { storeUpload } from './pictures';

/**
 * 1,048,576; a file of exactly this length is still accepted.
 */
const limit = 1024 * 1024;

const attachmentOf = ({ barn, params }: AccountCall) => barn.attachments.get(number(params.id));

/**
 * The root goes in front because clients receive the whole address.
 */
const addressOf = ({ filetype, content }: Attachment, { world, root }: AccountCall) =>
  root + storeUpload(world, { type: filetype, content });

const show = (attachment: Attachment, call: AccountCall) => {
  // Takes the content out so that the file itself never travels in the JSON answer, and the date
  // out so that it can be formatted.
  const { content, created_at, ...shown } = attachment;
  return {
    ...shown,
    filesize: content.length,
    created_at: call.format.stamp(created_at),
    thumbnail: attachment.filetype.startsWith('image/')
      ? addressOf(attachment, call)
      : call.format.address('media/breeders/default.jpg'),
  };
};

export const attachmentRoutes: Routes = {
  'GET admin/attachments': (call) => {
    const { barn, query } = call;
    // Without `associatedId` the number is 0, which leaves the attachments tied to no record.
    const rows = [...barn.attachments.values()]
      .filter((attachment) => attachment.associated_id === number(query.get('associatedId')))
      .filter(({ title, description, filename }) =>
        finds(query.get('searchQuery'), title, description, filename),
      );
    // Pages before showing, so thumbnails are stored just for the rows that are sent.
    const page = pageOf(sorted(rows, query.get('order') ?? 'title|asc'), query);
    return { items: { ...page, data: page.data.map((attachment) => show(attachment, call)) } };
  },
  'POST admin/attachments': (call) => {
    const { barn, body, files, format, world } = call;
    const { file } = files;
    // All checks come before `nextId` and the write, so a refusal changes nothing.
    if (!text(body.title)) return refused({ title: 'The title field is required.' });
    if (!file) return refused({ file: 'The file field is required.' });
    if (file.content.length > limit) return refused({ file: 'The file may not be greater than 1 MB.' });
    const attachment: Attachment = {
      id: world.nextId(),
      associated_id: number(body.associated_id),
      title: text(body.title),
      description: text(body.description),
      filename: file.name,
      filetype: file.type,
      created_at: format.today,
      content: file.content,
    };
    barn.attachments.set(attachment.id, attachment);
    return { result: true, attachment: show(attachment, call) };
  },
  'PUT admin/attachments/:id': (call) => {
    const attachment = attachmentOf(call);
    if (!attachment) return undefined;
    if (!text(call.body.title)) return refused({ title: 'The title field is required.' });
    // Title and description are both overwritten, so a missing description empties the old one.
    // The file stays.
    attachment.title = text(call.body.title);
    attachment.description = text(call.body.description);
    return { result: true, attachment: show(attachment, call) };
  },
  'DELETE admin/attachments/:id': ({ barn, params }) => ({
    result: barn.attachments.delete(number(params.id)),
  }),
  'GET admin/attachments/:id/url': (call) => {
    // An unknown id gives undefined here, which the `&&` below passes on in place of a reply.
    const attachment = attachmentOf(call);
    return (
      attachment &&
      new Reply(200, addressOf(attachment, call), { 'content-type': 'text/plain; charset=UTF-8' })
    );
  },
};
