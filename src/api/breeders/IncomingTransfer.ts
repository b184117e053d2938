import type { Breeder } from './Breeder';

/** A breeder that another account holder offers to this user. */
export type IncomingTransfer = Breeder & { transfer_id: number };
