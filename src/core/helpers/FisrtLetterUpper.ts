/** "doe" as "Doe"; nothing for an empty or missing text. */
export function FisrtLetterUpper(text: string | null | undefined) {
  return text ? text.charAt(0).toUpperCase() + text.slice(1) : undefined;
}
