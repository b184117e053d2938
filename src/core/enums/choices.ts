/** The choices of a picker in their order, and each choice's text by name. */
export function choices<const Labels extends Record<string, string>>(labels: Labels) {
  return { Types: Object.values(labels) as Labels[keyof Labels][], Enum: labels };
}
