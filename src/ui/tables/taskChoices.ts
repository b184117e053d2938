/** The first is the default. A task's `type` is the name in lower case. */
export const TaskTypesEnum = [{ name: 'General' }, { name: 'Breeder' }, { name: 'Litter' }] as const;

/** How often a task repeats; the first is the default, and `id` is a task's `recurring`. */
export const RecurringTypes = [
  { id: 1, name: 'Once' },
  { id: 2, name: 'Every Week' },
  { id: 3, name: 'Every 2 Week' },
  { id: 4, name: 'Every Month' },
] as const;
