import { Image } from 'expo-image';
import { useEffect, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { loginPictures } from '@/app/config/pictures';
import { readLaterScreens } from '@/app/navigation/laterScreen';
import { navigateAction } from '@/app/navigation/navigationActions';
import { AppConfig } from '@/app/store/AppConfig';
import type { AppDispatch } from '@/app/store/types/RootState';
import { i18n } from '@/i18n/i18n';
import { useGoOn } from '@/screens/shared/useGoOn';
import { loginType } from '@/services/account/signIn/loginType';
import { CardButton, Divider, mixin, SkipButton, Toast, Touchable } from '@/ui';
import { thumbSlop } from '@/ui/basics/thumbSlop';
import { OnboardingContainer } from '../../OnboardingContainer';
import { topMainStyles } from '../../onboardingStyles';
import { SocialButtons, type Enter } from '../SocialButtons';
import { newUserFlagAction } from './newUserFlagAction';
import { TermsAgreement } from './TermsAgreement';

/** The first page of someone without a session: sign up, or say that there is an account. */
export function Register() {
  const dispatch = useDispatch<AppDispatch>();
  const goOn = useGoOn();
  const [checked, setChecked] = useState(false);
  useEffect(() => void readLaterScreens(), []);

  const signUp = (go: () => unknown) => {
    if (!checked) {
      Toast.show(i18n.t('acceptTermsFirst'));
      return;
    }
    void dispatch(newUserFlagAction(true));
    go();
  };
  const byEmail = () => signUp(() => dispatch(navigateAction('DeviceCategorySelection')));
  const byService = (enter: Enter) => signUp(() => dispatch(enter(loginType.register)));

  const signIn = async () => {
    const category = await AppConfig.GetSelectedCategory();
    if (category) goOn('Login');
    else goOn('DeviceCategorySelection', { isLogin: true });
    await dispatch(newUserFlagAction(false));
  };

  return (
    <OnboardingContainer>
      <View style={topMainStyles.contentContainer}>
        <Image
          source={loginPictures.logo}
          alt="Quillmor"
          contentFit="contain"
          style={styles.logo}
        />
        <CardButton
          labels={i18n.t('emailAccount')}
          icon="email"
          iconSize={48}
          onPress={byEmail}
          wrapperStyle={styles.card}
        />
        <Text style={[topMainStyles.h2, styles.or]}>{i18n.t('createAccount')[0]}</Text>
        <SocialButtons pitch={zoom(72)} onPress={byService} />
        <View style={styles.terms}>
          <TermsAgreement checked={checked} onCheck={() => setChecked(!checked)} />
        </View>
      </View>
      <View style={topMainStyles.bottomContainer}>
        <Divider color="#d9dce2" />
        <View style={styles.account}>
          <Touchable
            hitSlop={thumbSlop(zoom(20))}
            style={styles.question}
            onPress={() => void signIn()}
          >
            <Text style={topMainStyles.h2}>{i18n.t('haveAccount')}</Text>
          </Touchable>
          <SkipButton onClick={() => void signIn()} />
        </View>
      </View>
    </OnboardingContainer>
  );
}

const { zoom } = mixin;
const styles = StyleSheet.create({
  logo: { width: zoom(212), height: zoom(120) },
  card: {
    minWidth: zoom(213),
    minHeight: zoom(170),
    marginVertical: zoom(12),
    backgroundColor: '#ffffff',
    boxShadow: '0 8px 28px rgba(32, 35, 44, 0.14)',
  },
  or: { marginTop: zoom(12), marginBottom: zoom(14) },
  terms: { marginTop: zoom(22), marginHorizontal: zoom(40) },
  account: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: zoom(16),
    marginTop: zoom(16),
    marginHorizontal: zoom(24),
  },
  question: { flexShrink: 1 },
});
