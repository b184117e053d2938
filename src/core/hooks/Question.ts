/** The argument that says what is asked for; left out where a source needs none. */
export type Question<Asked> = undefined extends Asked ? [question?: Asked] : [question: Asked];
