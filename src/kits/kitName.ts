import type { Kit } from '#/api/kits/Kit';

/** What questions and messages call a kit. */
export const kitName = ({ name, given_id }: Kit) => name || given_id || 'this kit';
