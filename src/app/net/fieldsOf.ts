/** The fields of an answer, to be narrowed one by one; none when the answer is something else than a record. */
export const fieldsOf = (answer: unknown): Record<string, unknown> =>
  typeof answer === 'object' && answer !== null && !Array.isArray(answer)
    ? (answer as Record<string, unknown>)
    : {};
