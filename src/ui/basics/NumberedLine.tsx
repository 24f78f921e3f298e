import { Text, type StyleProp, type TextStyle } from 'react-native';
import { BulletLine } from './BulletLine';

interface NumberedLineProps {
  text: string;
  style?: StyleProp<TextStyle>;
}

/** An item of a list whose text brings its own number, if it has one. */
export function NumberedLine({ text, style }: NumberedLineProps) {
  const [, number, words] = /^(\d\.)\s*(.*)$/s.exec(text) ?? [];
  if (!number) return <Text style={style}>{text}</Text>;
  return (
    <BulletLine bullet={number} style={style}>
      {words}
    </BulletLine>
  );
}
