/*
 * Draws every icon name the app knows as a grid, five to a row, with the name cut to one line
 * beneath its picture.
 */
import { View } from 'react-native';
import { RegularText } from '../../charts/textFaces';
import type { IconName } from '../../icons/glyphs';
import { Icon } from '../../icons/Icon';
import { otherNames } from '../../icons/otherNames';
import { outlines } from '../../icons/outlines';
import { solids } from '../../icons/solids';
import type { Show } from '../Show';

/**
 * Merging the three tables first leaves a name that stands in two of them only once, which the
 * React keys below need.
 */
const names = Object.keys({ ...outlines, ...otherNames, ...solids }) as IconName[];

export const show: Show = {
  title: 'Icons',
  Page: () => (
    <View style={{ flexDirection: 'row', flexWrap: 'wrap', padding: 8 }}>
      {names.map((name) => (
        <View key={name} style={{ alignItems: 'center', width: '20%', paddingVertical: 8 }}>
          <Icon name={name} size={28} />
          <RegularText numberOfLines={1} style={{ maxWidth: '96%', fontSize: 10 }}>
            {name}
          </RegularText>
        </View>
      ))}
    </View>
  ),
};
