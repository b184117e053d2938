/** The last argument of a hook: what to ask for. It can be left out where the source needs none. */
export type Question<Asked> = undefined extends Asked ? [question?: Asked] : [question: Asked];
