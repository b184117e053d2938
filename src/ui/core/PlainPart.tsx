import { AppText } from './AppText';

/** Not built yet: stands for a part of a screen that isn't built yet. */
export function PlainPart({ title }: { title: string }) {
  return <AppText>{title}</AppText>;
}
