/** What the list can be narrowed to. The wizard for several breeders numbers its own table differently. */
const names = ['All', 'Butchered', 'Sold', 'Culled', 'Archived', 'Died', 'Open'];

/** The rows of the status chooser. Butchering concerns only those who breed for pelts or meat. */
export function statusChoices(selectedId: number | string | undefined, isButcheringAllowed: boolean) {
  return names
    .map((name, id) => ({ id, name, isSelected: String(id) === String(selectedId) }))
    .filter(({ name }) => isButcheringAllowed || name !== 'Butchered');
}
