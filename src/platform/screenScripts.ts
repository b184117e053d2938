/** On phones all code is in one place. */
export function prepareScreenScripts(): void {}
