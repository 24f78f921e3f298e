interface Names {
  firstName: string;
  lastName: string;
  /** The name on the scale, where there is one. */
  pseudonym?: string;
}

const LONGEST = 32;

/** The text that says what is still wrong, if anything is. */
export function nameFault({ firstName, lastName, pseudonym }: Names) {
  if (!firstName && !lastName) return 'nameErrorToast';
  if (!firstName) return 'noFirstNameAlert';
  if (!lastName) return 'noLastNameAlert';
  if (Math.max(firstName.length, lastName.length) > LONGEST) return 'charactersLimitAlert';
  if (pseudonym === undefined) return undefined;
  if (!pseudonym) return 'pseudoErrorToast';
  return /^[A-Z]{2,5}$/.test(pseudonym) ? undefined : 'pseudoFormatErrorToast';
}
