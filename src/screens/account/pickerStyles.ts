import { StyleSheet } from 'react-native';
import { mixin } from '@/ui/theme/mixin';
import { themes } from '@/ui/theme/themes';
import { stage3 } from './onboardingStyles';

const { zoom } = mixin;

const itemStyle = {
  fontSize: mixin.fontSize(24),
  fontFamily: themes.fontFamily.Bold,
  selectedItemColor: themes.color.normalTextColor,
} as const;

/** Where the page has no room for all of their rows, there are fewer. */
const wheel = { height: zoom(340), maxHeight: '100%' } as const;
const wheels = { ...wheel, alignSelf: 'center' } as const;

/** A page with wheels. */
export const pickerStyles = StyleSheet.create({
  ...stage3,
  /** Behind the chosen row. */
  curtain: {
    position: 'absolute',
    top: '50%',
    left: 0,
    right: 0,
    height: zoom(40),
    marginTop: -zoom(20),
    backgroundColor: 'rgba(165, 165, 165, 0.2)',
  },
  multiPickerContainer: { ...wheels, width: zoom(240) },
  pickerStyle: { ...wheel, width: zoom(120) },
  itemStyle,
  doublePickerContainer: wheels,
  doublePickerStyle: { ...wheel, width: zoom(120) },
  threePickerContainer: wheels,
  unitItemStyle: { ...itemStyle, fontSize: mixin.fontSize(20) },
});
