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

export const stage3 = {
  ...own,
  topContainer: { alignItems: 'center', paddingTop: zoom(60), paddingHorizontal: zoom(24) },
  contentContainer: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  /** Keeps it clear of what the picture shows at its bottom. */
  overPicture: { marginBottom: zoom(68) },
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
