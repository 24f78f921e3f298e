import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { emailTestReg } from '@/app/config/emailTestReg';
import { i18n } from '@/i18n/i18n';
import { useWhenInFront } from '@/screens/shared/useGoOn';
import { passwordResetRequest } from '@/services/account/client/accountRequests';
import { mixin, NavigationButtons, Toast } from '@/ui';
import { OnboardingContainer } from '../../OnboardingContainer';
import { bottomMainStyles } from '../../onboardingStyles';
import { UnderlineTextInput } from '../../UnderlineTextInput';

/** Has the service send a mail with which the password can be changed. */
export function Forgot() {
  const navigation = useNavigation();
  const whenInFront = useWhenInFront();
  const [email, setEmail] = useState('');
  const [compact, setCompact] = useState(false);

  const send = async () => {
    if (!email) return Toast.show(i18n.t('emailCanNotEmpty'));
    if (!emailTestReg.test(email)) return Toast.show(i18n.t('emailError'));
    const { code } = await passwordResetRequest({ email });
    if (code === 204) {
      whenInFront(() => navigation.goBack());
      Toast.show(i18n.t('emailSentAlert'));
    } else if (code >= 500) Toast.show(i18n.t('outLineAlert'));
    else Toast.show(`${i18n.t('UnknownUserAlert')} ${email}`);
  };

  return (
    <OnboardingContainer onToggle={setCompact}>
      {!compact && (
        <View style={bottomMainStyles.topContainer}>
          <NavigationButtons cancel onCancel={() => navigation.goBack()} />
        </View>
      )}
      <View
        style={compact ? bottomMainStyles.zipContentContainer : bottomMainStyles.contentContainer}
      >
        <UnderlineTextInput
          placeholder={i18n.t('enterEmail')}
          onChangeText={(text) => setEmail(text.trim())}
          keyboardType="email-address"
          autoComplete="email"
          autoCorrect={false}
        />
        <View style={styles.explanation}>
          {i18n.t('passwordEmail').map((line) => (
            <Text key={line} style={bottomMainStyles.h1}>
              {line}
            </Text>
          ))}
        </View>
        {!compact && <NavigationButtons confirm onOK={() => void send()} />}
      </View>
    </OnboardingContainer>
  );
}

const styles = StyleSheet.create({
  explanation: { marginVertical: mixin.zoom(28), marginHorizontal: mixin.zoom(40) },
});
