import { StyleSheet, Text, View } from 'react-native';
import { screenStyles, themes } from '@/ui';

const { white } = themes.color;

const colors = [
  '#274785',
  '#da9e28',
  '#432e6e',
  '#cd4e24',
  '#3b9e53',
  '#c11529',
  '#696969',
  '#f26c67',
];

/** Of a badge on a page of its own. */
export const LARGE = screenStyles.width / 5;

export interface BadgeLook {
  fill?: string;
  ink?: string;
  outline?: string;
  /** Inside a ring of its own colour. */
  ringed?: boolean;
}

interface BadgeProps extends BadgeLook {
  title: string;
  /** Of the disc; the ring stands 2 points around it. */
  size?: number;
}

export function Badge({ title, size = 28, fill, ink = white, outline, ringed }: BadgeProps) {
  const round = (width: number) => ({ width, height: width, borderRadius: width / 2 });
  const fontSize = Math.max(13, size / 3);
  return (
    <View style={[styles.middle, round(size + 4), ringed && { borderWidth: 1, borderColor: fill }]}>
      <View
        style={[
          styles.middle,
          round(size),
          { backgroundColor: fill },
          !!outline && { borderWidth: 1, borderColor: outline },
        ]}
      >
        <Text numberOfLines={1} style={[themes.face.Bold, { fontSize, color: ink }]}>
          {title}
        </Text>
      </View>
    </View>
  );
}

interface MemberCircleProps extends Pick<BadgeProps, 'title' | 'size'> {
  /** Picks the colour: the place in the list of users, from 0, and not the slot. */
  index: number;
  master?: boolean;
}

export const MemberCircle = ({ index, master, ...badge }: MemberCircleProps) => (
  <Badge {...badge} fill={colors[index]} ringed={master} />
);

const styles = StyleSheet.create({ middle: { alignItems: 'center', justifyContent: 'center' } });
