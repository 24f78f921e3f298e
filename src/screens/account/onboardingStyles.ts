import { StyleSheet } from 'react-native';
import { globalStyles } from '@/ui/theme/globalStyles';
import { mixin } from '@/ui/theme/mixin';
import { themes } from '@/ui/theme/themes';

const { zoom } = mixin;
const { small, verySmall } = themes.fontSize;

const title = (size: number) =>
  ({
    ...mixin.lightFont(size, themes.color.normalTextColor, 1),
    lineHeight: zoom(size + 6),
    textAlign: 'center',
  }) as const;

const own = {
  fullContainer: globalStyles.fullContainer,
  container: globalStyles.container,
  /** The content while the keyboard is there: right above it. */
  zipContentContainer: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'flex-end',
    paddingBottom: zoom(16),
  },
  h1: title(small),
  h2: title(verySmall),
  skipButtonContainer: { alignSelf: 'center', marginTop: zoom(8), marginBottom: zoom(16) },
} as const;

/** The page of the sign-up and what stands on all of its pages. */
export const ownStyles = StyleSheet.create(own);

const stage3 = {
  ...own,
  topContainer: { alignItems: 'center', paddingTop: zoom(60), paddingHorizontal: zoom(24) },
  contentContainer: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  bottomContainer: { alignItems: 'center', paddingTop: zoom(8), paddingBottom: zoom(20) },
  navigationButtonWrap: { marginBottom: zoom(22) },
} as const;

/** A page with a header, its content, and buttons over the progress of the sign-up. */
export const stage3Styles = StyleSheet.create(stage3);

/** A page whose content fills it, over a small bottom area. */
export const topMainStyles = StyleSheet.create({
  ...own,
  contentContainer: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  bottomContainer: { alignItems: 'center', paddingBottom: zoom(20) },
});

/** A page whose content stands low, under an open area. */
export const bottomMainStyles = StyleSheet.create({
  ...own,
  topContainer: { flex: 1, alignItems: 'center', paddingTop: zoom(60) },
  contentContainer: { height: zoom(440), alignItems: 'center' },
});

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
