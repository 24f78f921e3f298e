/*
 * Shows a text about the maker with a link to the maker's site, and offers that page as a tab of
 * the settings. The site is taken from the build settings at the moment of the press and opened
 * through openOutside. The path behind it is fixed, so it doesn't follow the language of the app.
 */
import { StyleSheet, Text } from 'react-native';
import { i18n } from '@/i18n/i18n';
import { buildSettings } from '@/platform/buildSettings';
import { openOutside } from '@/platform/links';
import { FormPage } from '@/screens/shared/form';
import { Divider, mixin, themes, Touchable } from '@/ui';
import { sideTab } from '../sideTab';

const { zoom } = mixin;

const AboutPage = () => (
  <FormPage>
    <Text style={styles.text}>{i18n.t('aboutUsDetail')}</Text>
    <Touchable
      accessibilityRole="link"
      style={styles.more}
      onPress={() => void openOutside(`${buildSettings().makerSite}/eu/en/`)}
    >
      <Text style={[styles.text, styles.link]}>{i18n.t('ReadMore')}</Text>
    </Touchable>
    <Divider color={themes.color.gray} />
  </FormPage>
);

export const AboutUs = sideTab(AboutPage, () => ({
  tabBarIconName: 'setting_about',
  tabBarIconSize: zoom(20),
  tabBarColor: '#b83658',
  tabBarLabel: i18n.t('ABOUTUS'),
}));

const styles = StyleSheet.create({
  text: { ...mixin.regularFont(15), lineHeight: zoom(22) },
  more: { alignSelf: 'flex-start', paddingVertical: zoom(16) },
  link: { ...themes.face.Medium, textDecorationLine: 'underline' },
});
