import { Text, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { mixin } from '../theme/mixin';
import { themes } from '../theme/themes';
import { NavigationButtons } from './NavigationButtons';

interface PairBackProps {
  /** One line, or one text a line. */
  title: string | readonly string[];
  goBack: () => void;
  textStyle?: StyleProp<TextStyle>;
  boxStyle?: StyleProp<ViewStyle>;
}

const { small } = themes.fontSize;

/** The close button over the title, at the top of the pairing, calibration and watch-face pages. */
export const PairBack = ({ title, goBack, textStyle, boxStyle }: PairBackProps) => (
  <View
    style={[
      { position: 'absolute', top: mixin.zoom(43), width: '100%', alignItems: 'center', zIndex: 1 },
      boxStyle,
    ]}
  >
    <NavigationButtons cancel iconSize={27} onCancel={goBack} />
    {[title].flat().map((line, position) => (
      <Text
        key={position}
        style={[
          mixin.regularFont(small, themes.color.normalTextColor, 1),
          { lineHeight: mixin.line(small, small + 2), textAlign: 'center' },
          textStyle,
        ]}
      >
        {line}
      </Text>
    ))}
  </View>
);
