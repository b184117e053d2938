export type Role = {
  id: number;
  display_name?: string | null;
  description?: string | null;
  /** The keys of the permissions that the role grants. */
  permissions?: string[];
};

/** A role as the form sends it, with every permission key. */
export type RoleBody = {
  id?: number;
  display_name: string;
  description: string;
  permissions: Record<string, boolean>;
};
