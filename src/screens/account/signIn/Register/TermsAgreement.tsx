import { StyleSheet, Text, View } from 'react-native';
import { AppConstants } from '@/app/config/AppConstants';
import { i18n } from '@/i18n/i18n';
import { openOutside } from '@/platform/links';
import { CheckBox, mixin, themes } from '@/ui';
import { Hyperlink } from './Hyperlink';

interface TermsAgreementProps {
  checked: boolean;
  onCheck?: () => void;
}

/** The maker's site has its pages in English, and in French for those who read it. */
const inTheirLanguage = (address: string) =>
  AppConstants.locale().includes('fr') ? address.replace('eu/en', 'fr/fr') : address;

/** Without agreeing to the terms nobody signs up. */
export function TermsAgreement({ checked, onCheck = () => {} }: TermsAgreementProps) {
  const [before, terms, between, policy] = i18n.t('terms');
  const termsPage = inTheirLanguage(AppConstants.TERMS_OF_SERVICE_LINK);
  const policyPage = inTheirLanguage(AppConstants.PRIVACY_POLICY_LINK);
  return (
    <View style={styles.row}>
      <CheckBox
        size={18}
        checked={checked}
        onIconPress={onCheck}
        accessibilityLabel={i18n.t('terms').join('')}
      />
      <Text style={styles.text}>
        <Hyperlink
          linkStyle={styles.link}
          linkText={(address) => (address === termsPage ? terms : policy)}
          onPress={(address) => void openOutside(address)}
        >
          {before + termsPage + between + policyPage}
        </Hyperlink>
      </Text>
    </View>
  );
}

const { verySmall } = themes.fontSize;
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: mixin.zoom(10) },
  text: {
    ...mixin.regularFont(verySmall),
    flexShrink: 1,
    lineHeight: mixin.zoom(verySmall + 5),
  },
  link: { textDecorationLine: 'underline' },
});
