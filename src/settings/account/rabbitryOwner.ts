import type { RabbitryInfo } from '#/core/settings/UserSettings';

/** Who keeps the rabbitry: a person's name, else the rabbitry's own. */
export function rabbitryOwner(rabbitry?: RabbitryInfo | null): string {
  const person = [rabbitry?.first_name, rabbitry?.last_name].filter(Boolean).join(' ');
  return person || (rabbitry?.name ?? '');
}
