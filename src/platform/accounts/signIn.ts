import { GoogleSignin } from '@react-native-google-signin/google-signin';
import * as AppleAuthentication from 'expo-apple-authentication';
import type { AppleAnswer, GoogleSetup } from '../phonePort';
import { twitterSignIn } from './twitterSignIn';

const { FULL_NAME, EMAIL } = AppleAuthentication.AppleAuthenticationScope;

async function openApple(): Promise<AppleAnswer | undefined> {
  try {
    const { authorizationCode, fullName } = await AppleAuthentication.signInAsync({
      requestedScopes: [FULL_NAME, EMAIL],
    });
    if (!authorizationCode) throw new Error('Apple gave no code');
    const { givenName, familyName } = fullName ?? {};
    return { code: authorizationCode, givenName, familyName };
  } catch (failure) {
    if ((failure as { code?: string }).code === 'ERR_REQUEST_CANCELED') return undefined;
    throw failure;
  }
}

/**
 * The sign-in services, each with its own pages. Nothing is answered when the person turned back; all else that keeps
 * someone from signing in is a failure.
 */
export const signIn = {
  async google({ clientID, serverClientID }: GoogleSetup): Promise<string | undefined> {
    GoogleSignin.configure({
      scopes: ['openid', 'email', 'profile'],
      iosClientId: clientID,
      webClientId: serverClientID,
      offlineAccess: true,
    });
    await GoogleSignin.hasPlayServices({ showPlayServicesUpdateDialog: true });
    // Without this the next person would enter the account of the one before.
    await GoogleSignin.signOut();
    const { data } = await GoogleSignin.signIn();
    return data?.idToken ?? undefined;
  },

  twitter: twitterSignIn,

  async facebook(): Promise<string | undefined> {
    const { AccessToken, AuthenticationToken, LoginManager } =
      await import('react-native-fbsdk-next');
    LoginManager.logOut();
    const { isCancelled } = await LoginManager.logInWithPermissions(['public_profile']);
    if (isCancelled) return undefined;
    // An iPhone that may not be tracked signs in with "Limited Login", whose token is of another kind.
    const token =
      (await AccessToken.getCurrentAccessToken())?.accessToken ??
      (await AuthenticationToken.getAuthenticationTokenIOS())?.authenticationToken;
    if (!token) throw new Error('Facebook gave no token');
    return token;
  },

  apple: openApple,
};
