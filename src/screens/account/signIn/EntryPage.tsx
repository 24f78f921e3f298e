import { useRef, useState, type ReactNode } from 'react';
import { StyleSheet, Text, View, type TextInput } from 'react-native';
import { i18n } from '@/i18n/i18n';
import { dismissKeyboard } from '@/platform/keyboard';
import { IOSAuthCenter } from '@/services/account/signIn/IOSAuthCenter';
import { mixin, NavigationButtons } from '@/ui';
import { OnboardingContainer } from '../OnboardingContainer';
import { OnboardingHeader } from '../OnboardingHeader';
import { stage3Styles } from '../onboardingStyles';
import { UnderlineTextInput } from '../UnderlineTextInput';
import { SocialButtons, type Enter } from './SocialButtons';

interface EntryPageProps {
  /** Stands in the field until something is typed. */
  knownEmail?: string;
  isNewPassword?: boolean;
  /** Under the fields. */
  children?: ReactNode;
  onHeaderPress?: () => void;
  onBack: () => void;
  onEnter: (email: string, password: string) => void;
  onService: (enter: Enter) => void;
}

/** E-mail address and password, or one of the sign-in services. */
export function EntryPage(props: EntryPageProps) {
  const { knownEmail = '', isNewPassword, children, onHeaderPress, onBack, onEnter } = props;
  const [typedEmail, setEmail] = useState<string>();
  const [password, setPassword] = useState('');
  const [compact, setCompact] = useState(false);
  const passwordField = useRef<TextInput>(null);
  const email = typedEmail ?? knownEmail;

  const enter = () => {
    dismissKeyboard();
    onEnter(email.trim(), password);
  };

  return (
    <OnboardingContainer onToggle={setCompact}>
      {!compact && (
        <OnboardingHeader icon="login" style={stage3Styles.topContainer} onPress={onHeaderPress} />
      )}
      <View style={compact ? stage3Styles.zipContentContainer : styles.content}>
        <UnderlineTextInput
          placeholder={i18n.t('enterEmail')}
          value={email}
          onChangeText={setEmail}
          keyboardType="email-address"
          autoComplete="email"
          autoCorrect={false}
          // The keyboard stays for the password: when it goes, the page takes the focus from whatever field has it.
          submitBehavior="submit"
          onSubmitEditing={() => passwordField.current?.focus()}
        />
        <UnderlineTextInput
          ref={passwordField}
          passwordMode
          placeholder={i18n.t('enterPassword')}
          value={password}
          onChangeText={setPassword}
          autoComplete={isNewPassword ? 'new-password' : 'current-password'}
          style={styles.password}
          onSubmitEditing={enter}
        />
        {children}
        <NavigationButtons prev confirm style={styles.buttons} onCancel={onBack} onOK={enter} />
      </View>
      {!compact && (
        <View style={stage3Styles.bottomContainer}>
          <Text style={stage3Styles.h2}>{i18n.t('loginSocial')[0]}</Text>
          <View style={styles.services}>
            <SocialButtons
              pitch={zoom(IOSAuthCenter.isCurrentSupportAppleSignIn() ? 80 : 100)}
              onPress={props.onService}
            />
          </View>
        </View>
      )}
    </OnboardingContainer>
  );
}

const { zoom } = mixin;
const styles = StyleSheet.create({
  content: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  password: { marginTop: zoom(14) },
  buttons: { marginTop: zoom(36) },
  services: { marginTop: zoom(18), marginBottom: zoom(28) },
});
