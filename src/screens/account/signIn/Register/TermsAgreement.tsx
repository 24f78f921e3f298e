import { StyleSheet, Text, View } from 'react-native';
import { AppConstants } from '@/app/config/AppConstants';
import { i18n } from '@/i18n/i18n';
import { openOutside } from '@/platform/links';
import { CheckBox, mixin, themes } from '@/ui';

interface TermsAgreementProps {
  checked: boolean;
  onCheck?: () => void;
}

/** The maker's site has its pages in English, and in French for those who read it. */
const inTheirLanguage = (address: string) =>
  AppConstants.locale().includes('fr') ? address.replace('eu/en', 'fr/fr') : address;

const Hyperlink = ({ address, children }: { address: string; children?: string }) => (
  <Text role="link" style={styles.link} onPress={() => void openOutside(inTheirLanguage(address))}>
    {children}
  </Text>
);

/** Without agreeing to the terms nobody signs up. */
export function TermsAgreement({ checked, onCheck = () => {} }: TermsAgreementProps) {
  const [before, terms, between, policy] = i18n.t('terms');
  return (
    <View style={styles.row}>
      <CheckBox
        size={18}
        checked={checked}
        onIconPress={onCheck}
        accessibilityLabel={i18n.t('terms').join('')}
      />
      {/* On phones a text that can be pressed is a link, unless it says what it is. */}
      <Text accessibilityRole="text" style={styles.text} onPress={onCheck}>
        {before}
        <Hyperlink address={AppConstants.TERMS_OF_SERVICE_LINK}>{terms}</Hyperlink>
        {between}
        <Hyperlink address={AppConstants.PRIVACY_POLICY_LINK}>{policy}</Hyperlink>
      </Text>
    </View>
  );
}

const { verySmall } = themes.fontSize;
/** On phones a link is as tall as its line, in a browser as its letters and the room around them. */
const line = mixin.zoom(30);
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: mixin.zoom(10) },
  text: { ...mixin.regularFont(verySmall), flexShrink: 1, lineHeight: line },
  link: { textDecorationLine: 'underline', paddingVertical: (line - mixin.zoom(verySmall)) / 2 },
});
