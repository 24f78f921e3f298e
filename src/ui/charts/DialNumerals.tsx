/*
 * Places the hours by turning each box around the middle of the dial and then pushing it outwards.
 * All sizes follow from width, which also sets the vertical middle, so the parent must be square.
 */
import { StyleSheet, View } from 'react-native';
import { themes } from '../theme/themes';
import { LightText } from './textFaces';

/**
 * Begins with 12 so that an hour's place times 30 is its angle from the top: 3 stands at 90
 * degrees.
 */
const hours = [12, 1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11];

/** The twelve hours around a clock's edge, those at the bottom turned to stand upright. */
export function DialNumerals({ width }: { width: number }) {
  // At a width of 240 this is 20, and the shift of 15 - 120 puts a numeral's middle 105 from the
  // centre.
  const size = width / 12;
  return (
    <View style={StyleSheet.absoluteFill} aria-hidden>
      {hours.map((hour, place) => {
        // Two digits get a wider box, and left takes off half of its width, so either box turns
        // around the dial's centre.
        const broad = hour >= 10;
        // The hours 4 to 8 would stand on their heads; the last rotation turns them in place.
        const bottom = place >= 4 && place <= 8;
        return (
          <View
            key={hour}
            style={{
              position: 'absolute',
              top: width / 2 - size / 2,
              left: width / 2 - (broad ? 0.6 : 0.25) * size,
              width: broad ? 1.2 * size : size / 2,
              height: size,
              alignItems: 'center',
              transform: [
                { rotate: `${30 * place}deg` },
                { translateY: (3 * size) / 4 - width / 2 },
                { rotate: bottom ? '180deg' : '0deg' },
              ],
            }}
          >
            <LightText
              style={{
                fontSize: size,
                lineHeight: size,
                letterSpacing: 1,
                color: themes.color.normalTextColor,
              }}
            >
              {hour}
            </LightText>
          </View>
        );
      })}
    </View>
  );
}
