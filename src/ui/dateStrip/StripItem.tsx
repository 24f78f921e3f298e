/*
 * Draws one item of a date strip as centred lines of text. The function lines picks the texts from
 * the item's first day and its unit; StripItem then fits their sizes to the item's width and dims
 * the smaller lines unless the item is chosen.
 */
import { Text, View } from 'react-native';
import { i18n } from '@/i18n/i18n';
import { inFace, leading } from '../theme/faces';
import { fittingSize } from '../theme/fittingSize';
import { DatePickerType } from './DatePickerType';

export interface StripTextStyle {
  size: number;
  family?: string;
}

interface StripItemProps {
  /** The first day of the item. */
  date: string;
  type: DatePickerType;
  chosen: boolean;
  color: string;
  text: StripTextStyle;
  width: number;
}

/**
 * Share of text.size for the lines above and below: 20 gives 10, even where the middle line of a
 * week had to be fitted smaller.
 */
const small = 0.5;

/** The lines above, on and below the middle of an item. */
function lines(date: string, type: DatePickerType): [string, string, string] {
  const months = i18n.t('months');
  const first = new Date(`${date}T00:00`);
  const month = months[first.getMonth()] ?? '';
  if (type === DatePickerType.MONTH) return ['', month, String(first.getFullYear())];
  if (type === DatePickerType.DAY)
    return [i18n.t('weeksPrompt')[first.getDay()] ?? '', String(first.getDate()), month];
  // Date carries days beyond the month's end into the next: 2025-04-27 plus 6 is 3 May, so the
  // item reads "27–3" over both month names.
  const last = new Date(first.getFullYear(), first.getMonth(), first.getDate() + 6);
  const end = months[last.getMonth()] ?? '';
  return ['', `${first.getDate()}–${last.getDate()}`, month === end ? month : `${month}–${end}`];
}

export function StripItem({ date, type, chosen, color, text, width }: StripItemProps) {
  const [above, middle, below] = lines(date, type);
  // All weeks take the size that the longest one needs.
  const size =
    type === DatePickerType.WEEK ? fittingSize('00–00', text.size, width - 15) : text.size;
  // A colour needs its full strength to be read in small letters.
  const beside = chosen ? 1 : 0.7;
  // The type size follows the content, but the line height follows lineSize, so a text made
  // smaller to fit leaves its line as tall as those of the neighbouring items.
  const line = (content: string, lineSize: number, opacity: number) => (
    <Text
      numberOfLines={1}
      style={{
        color,
        opacity,
        ...inFace(text.family),
        fontSize: fittingSize(content, lineSize, width - 6),
        lineHeight: lineSize * Math.max(1.15, leading),
      }}
    >
      {content}
    </Text>
  );
  return (
    <View style={{ alignItems: 'center' }}>
      {above !== '' && line(above, text.size * small, beside)}
      {line(middle, size, 1)}
      {line(below, text.size * small, beside)}
    </View>
  );
}
