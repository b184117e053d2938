import type { BreedChain, BreedChainMap } from '#/core/settings/BreedChain';
import type { User, UserSettings } from '#/core/settings/UserSettings';

/** The form in which a save of the account carries task templates. */
export function breedingChainSetup(chains: readonly BreedChain[] = []): BreedChainMap {
  return Object.fromEntries(
    chains.map(({ id, items }) => [
      id,
      {
        days: Object.fromEntries(items.map((item) => [item.id, String(item.days)])),
        icon: Object.fromEntries(items.map((item) => [item.id, item.icon])),
        name: Object.fromEntries(items.map((item) => [item.id, item.name])),
      },
    ]),
  );
}

/** The account as the settings screens edit it: with its task templates and the rabbitry's identity. */
export function userWithChains(settings: UserSettings & { user: User }): User {
  return {
    ...settings.user,
    breedchains: breedingChainSetup(settings.chains),
    litterchains: breedingChainSetup(settings.litter_chains),
    treatmentChains: breedingChainSetup(settings.treatment_chains),
    rabbitry_info: settings.rabbitry,
  };
}
