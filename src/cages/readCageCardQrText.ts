/** What the QR code of a cage card stands for. */
type CageCardQrText = { kind: 'litter' | 'breeder'; id: string } | { kind: 'address' };

/** Cards hold the address of a profile, with the record's number at its end. Everything else is just an address. */
export function readCageCardQrText(text: string): CageCardQrText {
  const id = /\/(\d+)$/.exec(text.trim())?.[1];
  if (!id) return { kind: 'address' };
  if (text.includes('litterprofile')) return { kind: 'litter', id };
  if (text.includes('profile')) return { kind: 'breeder', id };
  return { kind: 'address' };
}
