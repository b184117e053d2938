/** A phone runs the app once. */
export const inOneTab = <Result>(_name: string, work: () => Promise<Result>): Promise<Result> => work();

export function restartOtherTabs(): void {}

export function restartWithOtherTabs(): void {}
