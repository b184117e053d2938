import type { Flag } from '#/api/records';

/** A customer, vendor or lead. */
export type Contact = {
  id: number;
  name: string;
  email?: string | null;
  type: 'lead' | 'vendor' | 'customer';
  company_name?: string | null;
  phone?: string | null;
  notes?: string | null;
  address?: string | null;
  city?: string | null;
  state?: string | null;
  country?: string | null;
  zip_code?: string | null;
  archived?: Flag;
  created_at?: string | null;
};
