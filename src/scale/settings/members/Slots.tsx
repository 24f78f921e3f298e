import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { range } from '@/app/utils/lists/ranges';
import { mixin, themes, Touchable } from '@/ui';
import { Badge, LARGE } from './MemberCircle';
import type { ScaleMemberEntry } from './membership';

const SLOTS = 8;

interface SlotsProps {
  members: readonly ScaleMemberEntry[];
  badgeOf: (member: ScaleMemberEntry, position: number) => ReactNode;
  /** What a press on the member does, if anything. */
  pressOf: (member: ScaleMemberEntry) => (() => void) | undefined;
}

/** The scale's eight places: its users first, then those that are free. */
export const Slots = ({ members, badgeOf, pressOf }: SlotsProps) => (
  <View style={styles.slots}>
    {range(0, SLOTS).map((position) => {
      const member = members[position];
      return (
        <View key={position} style={styles.slot}>
          {member ? (
            <Touchable
              accessibilityLabel={member.pseudonym || String(member.userIndex)}
              onPress={pressOf(member)}
            >
              {badgeOf(member, position)}
            </Touchable>
          ) : (
            <Badge title="" size={LARGE} fill={themes.color.white} />
          )}
        </View>
      );
    })}
  </View>
);

const styles = StyleSheet.create({
  slots: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    rowGap: mixin.zoom(18),
    marginHorizontal: -mixin.zoom(18),
  },
  slot: { width: '25%', alignItems: 'center' },
});
