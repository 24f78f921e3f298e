const MOST_ANSWERS = 10;
const MOST_CODE_UNITS = 90;

/** Pictures, keycaps and signs that the watch can't draw. Of the forms that match at a place, the first goes. */
const emojiRegx = new RegExp(
  [
    /[\u{1F000}-\u{1FBFF}](?:\u200D|\uFE0F)?/u,
    /[0-9*#]\uFE0F\u20E3/u,
    /[0-9#]\u20E3/u,
    /[\u203C-\u3299]\uFE0F\u200D?/u,
    /[\u2122-\u2B55\u303D\u3030\u00A9\u00AE]/u,
  ]
    .map(({ source }) => source)
    .join('|'),
  'gu',
);

export const withoutEmoji = (text: string): string => text.replace(emojiRegx, '');

/** Why the watch can't take one more answer with this text, if it can't. */
export function refusalOf(text: string, answersLen: number) {
  if (text === '') return 'SMS_NOT_EMPTY';
  if (text.length > MOST_CODE_UNITS) return 'SMS_LIMITED_TIP';
  return answersLen >= MOST_ANSWERS ? 'SMS_S_LIMITED_TIP' : undefined;
}
