/*
 * Renders nothing, whatever sharing state it is given.
 */
import type { PedigreeSharing } from './usePedigreeSharing';

/** Not built yet. */
export function PedigreeSharingDialogs(_props: { sharing: PedigreeSharing }) {
  return null;
}
