/*
 * Moves animals between accounts through world.transfers, which all accounts share. A seller's
 * request goes through offer, which files the animal under the receiver's e-mail address; the
 * receiver sees what offered finds for that address and accepts one by its id. asReceived then
 * builds a new breeder from the animal, so a kit arrives as a breeder too.
 */
import { showBreeder } from '../answers/breeder';
import { refused } from '../http/Reply';
import type { AccountCall, Routes } from '../http/router';
import type { Breeder, Kit } from '../records/Barn';
import { newBreeder } from '../records/newRecords';
import { sellFor } from '../records/sales';
import { ids, isAddress, number, text } from '../records/values';

/** Offers an animal to whoever has, or will open, the account with this e-mail address. */
export function offer(
  { world, account }: AccountCall,
  email: string,
  animal: { breeder: Breeder } | { kit: Kit },
) {
  // False, with nothing stored, for a malformed address or the sender's own; callers turn this
  // into their own answer.
  if (!isAddress(email) || email.toLowerCase() === account.email.toLowerCase()) return false;
  const id = world.nextId();
  // Stored in lower case because offered compares it with the lower-cased address of the account.
  // The entry holds the animal object itself under `breeder` or `kit`, and that key later tells
  // the two apart.
  world.transfers.set(id, { id, email: email.toLowerCase(), ...animal });
  return true;
}

/**
 * Builds the check that runs before a transfer. It stores nothing, and a sender's own address is
 * answered with a message, not with a refusal.
 */
const check = (kind: string) => (call: AccountCall) => {
  const email = text(call.body.email);
  // Without an address the records stay here, and nothing stands against a sale.
  if (email && !isAddress(email)) return refused({ email: 'The email must be a valid email address.' });
  return email.toLowerCase() === call.account.email.toLowerCase()
    ? { message: 'This is your own email.' }
    : { message: `${kind} is transferrable to this email.` };
};

const offered = ({ world, account }: AccountCall) =>
  [...world.transfers.values()].filter(({ email }) => email === account.email.toLowerCase());

/** What the receiver gets of an animal: its own data, none of the seller's records. */
function asReceived({ format }: AccountCall, animal: Breeder | Kit, id = animal.id): Breeder {
  const breeder = newBreeder(id);
  // These fields exist on both breeders and kits. Whatever is not named here or below keeps the
  // default from newBreeder, so a new field must be added by hand to travel along.
  const { name, prefix, breed, color, sex, weighings, image, images } = animal;
  Object.assign(breeder, {
    name,
    prefix,
    breed,
    color,
    sex,
    weighings,
    image,
    images,
    aquired: format.today,
  });
  // The tattoo field marks a breeder, which brings its further details. A kit has none of them,
  // and one without a name takes its given_id as name.
  if ('tattoo' in animal) {
    const { tattoo, date_of_birth, genotype, v_w_du_genotype, registration_number } = animal;
    Object.assign(breeder, { tattoo, date_of_birth, genotype, v_w_du_genotype, registration_number });
  } else breeder.name ||= animal.given_id;
  return breeder;
}

export const transferRoutes: Routes = {
  'POST admin/breeders/:id/transfer/check': check('Breeder'),
  'POST admin/kits/:id/transfer/check': check('Kit'),

  'POST admin/breeders/:id/transfer': (call) => {
    const breeder = call.barn.breeders.get(number(call.params.id));
    if (!breeder) return undefined;
    if (offer(call, text(call.body.email), { breeder })) return { status: true };
    return refused({ email: 'A rabbit cannot be transferred to this email.' });
  },
  'POST admin/kits/:id/transfer': (call) => {
    const kit = call.barn.kits.get(number(call.params.id));
    if (!kit) return undefined;
    if (offer(call, text(call.body.email), { kit })) return { status: true };
    return refused({ email: 'A rabbit cannot be transferred to this email.' });
  },
  'POST admin/breeders/multiple/sell': (call) => {
    const { barn, body, format, world } = call;
    // Ids without a breeder are dropped. The sale is booked first and stands even if offer then
    // turns the address down, for its result is not used here.
    for (const breeder of ids(body.breeders).flatMap((id) => barn.breeders.get(id) ?? [])) {
      sellFor(text(body.value), format.today, breeder, barn, world);
      if (body.email) offer(call, text(body.email), { breeder });
    }
    return { status: true };
  },

  'GET admin/transfers/breeders': (call) => ({
    breeders: offered(call).map((transfer) => ({
      ...showBreeder(
        asReceived(call, 'kit' in transfer ? transfer.kit : transfer.breeder),
        call.barn,
        call.format,
      ),
      transfer_id: transfer.id,
    })),
  }),
  'GET admin/transfer/:id': (call) => {
    // Searching only among the offers to this account means that an id meant for someone else
    // gives undefined.
    const transfer = offered(call).find(({ id }) => String(id) === call.params.id);
    if (!transfer) return undefined;
    // Accepting draws a new id, so the animal cannot overwrite a breeder of the receiver, while
    // the list above keeps the original id because it stores nothing. The offer is deleted after
    // the breeder is stored, so it can be accepted once.
    const target = asReceived(call, 'kit' in transfer ? transfer.kit : transfer.breeder, call.world.nextId());
    call.barn.breeders.set(target.id, target);
    call.world.transfers.delete(transfer.id);
    return { result: { target: showBreeder(target, call.barn, call.format) } };
  },
  'DELETE admin/transfer/:id': ({ world, params }) => ({ status: world.transfers.delete(number(params.id)) }),
};
