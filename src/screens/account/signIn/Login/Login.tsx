import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { StyleSheet, Text } from 'react-native';
import { useDispatch } from 'react-redux';
import { readLaterScreens } from '@/app/navigation/laterScreen';
import { navigateAction } from '@/app/navigation/navigationActions';
import { AppStorage } from '@/app/store/AppStorage';
import type { AppDispatch } from '@/app/store/types/RootState';
import { i18n } from '@/i18n/i18n';
import { useParams } from '@/screens/shared/useParams';
import { emailAuthAction } from '@/services/account/signIn/emailAuthAction';
import { loginType } from '@/services/account/signIn/loginType';
import { mixin, Touchable } from '@/ui';
import { EntryPage } from '../EntryPage';
import { ownStyles } from '../../onboardingStyles';
import { useServerSetSwitch } from './useServerSetSwitch';

/** Signs in whoever has an account. */
export function Login() {
  const dispatch = useDispatch<AppDispatch>();
  const navigation = useNavigation();
  const { logout } = useParams<'Login'>();
  const tapSign = useServerSetSwitch();
  const [knownEmail, setKnownEmail] = useState('');
  useEffect(() => {
    void readLaterScreens();
    AppStorage.getStorage()
      .then((record) => setKnownEmail(record?.email ?? ''))
      .catch(() => {});
  }, []);

  return (
    <EntryPage
      knownEmail={knownEmail}
      onHeaderPress={tapSign}
      onBack={() => (logout ? dispatch(navigateAction('Register')) : navigation.goBack())}
      onEnter={(email, password) => void dispatch(emailAuthAction(email, password))}
      onService={(enter) => void dispatch(enter(loginType.login))}
    >
      <Touchable
        hitSlop={10}
        style={styles.forgot}
        onPress={() => dispatch(navigateAction('Forgot'))}
      >
        <Text style={[ownStyles.h2, styles.line]}>{i18n.t('forgotPassword')}</Text>
      </Touchable>
    </EntryPage>
  );
}

const styles = StyleSheet.create({
  forgot: { marginTop: mixin.zoom(22) },
  line: { textDecorationLine: 'underline' },
});
