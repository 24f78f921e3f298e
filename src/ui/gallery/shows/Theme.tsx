/*
 * Shows the theme as it is drawn: font faces, font sizes, the page title's style and both sets of
 * colours. Sizes and colours are read from `themes` entry by entry, so a new one appears without a
 * change here, while the faces are listed by hand.
 */
import { Text, View } from 'react-native';
import { mixin } from '../../theme/mixin';
import { textStyles } from '../../theme/pageStyles';
import { themes } from '../../theme/themes';
import { Sample } from '../Sample';
import type { Show } from '../Show';

/**
 * These are names of functions in `mixin`; `as const` keeps them literal, so that `mixin[face]`
 * can be typed.
 */
const faces = ['lightFont', 'regularFont', 'mediumFont', 'boldFont', 'blackFont'] as const;

/**
 * A quarter of the width each makes four swatches to a row. The replacement takes out only the
 * first "Color" of a name, to shorten the caption; the key keeps the full name.
 */
const Colours = ({ colours }: { colours: Record<string, string> }) => (
  <View style={{ flexDirection: 'row', flexWrap: 'wrap' }}>
    {Object.entries(colours).map(([name, colour]) => (
      <View key={name} style={{ width: '25%', paddingBottom: 10 }}>
        <View
          style={{
            width: 52,
            height: 32,
            borderWidth: 1,
            borderRadius: 6,
            borderColor: '#dcdfe5',
            backgroundColor: colour,
          }}
        />
        <Text numberOfLines={1} style={{ fontSize: 9 }}>
          {name.replace('Color', '')}
        </Text>
      </View>
    ))}
  </View>
);

export const show: Show = {
  title: 'Theme',
  Page: () => (
    <>
      <Sample title="Faces">
        {faces.map((face) => (
          <Text key={face} style={[mixin[face](20), { lineHeight: 30 }]}>
            8,432 steps · Größe · Сон · Ύπνος
          </Text>
        ))}
      </Sample>
      <Sample title="Sizes">
        {Object.entries(themes.fontSize).map(([name, size]) => (
          <Text key={name} style={[mixin.regularFont(size), { lineHeight: 34 }]}>
            {name} {size}
          </Text>
        ))}
      </Sample>
      <Sample title="Page title">
        <Text style={textStyles.title}>PAIRED DEVICES</Text>
      </Sample>
      <Sample title="Colours">
        <Colours colours={themes.color} />
      </Sample>
      <Sample title="Colours of the charts">
        <Colours colours={themes.chartColor} />
      </Sample>
    </>
  ),
};
