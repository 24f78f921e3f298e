/** The fields of an answer, to be narrowed one by one; none when the answer is something else than a record. */
export const fieldsOf = (answer: unknown): Record<string, unknown> =>
  typeof answer === 'object' && answer !== null && !Array.isArray(answer)
    ? (answer as Record<string, unknown>)
    : {};

/**
 * The records of an answer's list, without whatever else stands among them, and without those that lack the text by which
 * they are placed; nothing when it is no list.
 */
export const recordsIn = <Entry extends object>(
  list: unknown,
  placedBy?: keyof Entry & string,
): Entry[] | undefined =>
  Array.isArray(list)
    ? list.filter((entry): entry is Entry => {
        const fields = fieldsOf(entry);
        return fields === entry && (!placedBy || typeof fields[placedBy] === 'string');
      })
    : undefined;
