import type { BreedChain, BreedChainMap } from '#/core/settings/BreedChain';
import type { PedigreeSettings } from '#/core/settings/PedigreeSettings';

export type UsagePurpose = 'pets' | 'show' | 'wool' | 'pelts' | 'meat';

/** A switch of the account; the feature is on while `status` is "active". */
export type FeatureFlag = { key: string; status: string };

/** Addresses of help articles by their key, such as "breeder_list_help". */
export type HelpSection = Readonly<Record<string, string | null | undefined>>;

/** Who the rabbitry is, as its pedigrees print it. */
export type RabbitryInfo = {
  id: number;
  user_id: number;
  name: string | null;
  first_name: string | null;
  last_name: string | null;
  address: string | null;
  city: string | null;
  state: string | null;
  country: string | null;
  zip: string | null;
  phone: string | null;
  email: string | null;
  website: string | null;
  additional_information: string | null;
};

/** The signed-in account. Every save sends the whole record back, members unknown to the app included. */
export type User = {
  id: number;
  email: string;
  name: string;
  /** The account's name in public addresses. */
  slug?: string;
  roles?: { display_name: string }[];
  currency: string;
  date_format?: string;
  /** The pattern of the account's dates, which the server derives from `date_format`. */
  date_format_js: string;
  date_format_js_short: string;
  general_weight_units?: string | null;
  /** The unit's short name, which the server derives from `general_weight_units`. */
  weight_slug: string;
  default_breed: string;
  default_prefix: string;
  pedigree_settings?: PedigreeSettings | null;
  /** Null counts as every purpose, an empty list as none. */
  usage_purpose?: UsagePurpose[] | null;
  is_onboarded?: 0 | 1 | boolean;
  is_show_show?: boolean;
  referral_methods?: string | null;
  referral_method_details?: string | null;
  /** Weekday of the e-mail digest, Sunday is 0 and -1 is none. */
  digest_day?: number | string;
  active_breed_chains_id?: number | null;
  active_litter_chain_id?: number | null;
  active_treatment_chain_id?: number | null;
  pedigree_logo?: { delete: boolean; name: string; oldImage: string; path: string; temp: boolean } | null;
  pedigree_number_generations?: number | null;
  pedigree_rabbitry_information?: string | null;
  rabbitry_info?: RabbitryInfo | null;
  breedchains?: BreedChainMap;
  litterchains?: BreedChainMap;
  treatmentChains?: BreedChainMap;
  /** These three travel only with a change of password. */
  password?: string;
  new_password?: string;
  new_password_confirmation?: string;
};

/** The server's answer about the signed-in account. */
export type UserSettings = {
  user?: User | null;
  features?: FeatureFlag[] | null;
  help_section?: HelpSection | null;
  chains?: BreedChain[];
  litter_chains?: BreedChain[];
  treatment_chains?: BreedChain[];
  rabbitry?: RabbitryInfo | null;
};
