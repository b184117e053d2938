import { capitalizeFirstLetter } from './capitalizeFirstLetter';

/** "doe" as "Doe"; nothing for an empty or missing text. */
export function FisrtLetterUpper(text: string | null | undefined) {
  return text ? capitalizeFirstLetter(text) : undefined;
}
