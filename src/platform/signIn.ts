import { AccessToken, LoginManager } from 'react-native-fbsdk-next';
import { nativeModule } from './native';
import type { AppleAnswer, GoogleSetup } from './phonePort';
import { twitterSignIn } from './twitterSignIn';

interface GoogleModule {
  configure: (options: object) => void;
  playServicesAvailable: (offerUpdate: boolean) => boolean;
  signOut: () => void;
  signIn: (options: object) => { idToken: string | null };
}

interface AppleModule {
  appleAuthorization: () => AppleAnswer;
}

const Google = nativeModule<GoogleModule>('RNGoogleSignin');
const Apple = nativeModule<AppleModule>('TilkAppleSignInMgr');

/** How the services name it when the person turned back: Google on Android and on iOS, and Apple. */
const turnedBack = ['12501', '-5', '1001'];

async function unlessTurnedBack<T>(opened: Promise<T>): Promise<T | undefined> {
  try {
    return await opened;
  } catch (failure) {
    if (turnedBack.includes((failure as { code?: string }).code ?? '')) return undefined;
    throw failure;
  }
}

/**
 * The sign-in services, each with its own pages. Nothing is answered when the person turned back; all else that keeps
 * someone from signing in is a failure.
 */
export const signIn = {
  async google({ clientID, serverClientID }: GoogleSetup): Promise<string | undefined> {
    await Google.configure({
      scopes: ['openid', 'email', 'profile'],
      iosClientId: clientID,
      webClientId: serverClientID,
      offlineAccess: true,
    });
    await Google.playServicesAvailable(true);
    // Without this the next person would enter the account of the one before.
    await Google.signOut();
    const person = await unlessTurnedBack(Google.signIn({}));
    return person?.idToken ?? undefined;
  },

  twitter: twitterSignIn,

  async facebook(): Promise<string | undefined> {
    LoginManager.logOut();
    const { isCancelled } = await LoginManager.logInWithPermissions(['public_profile']);
    if (isCancelled) return undefined;
    return (await AccessToken.getCurrentAccessToken())?.accessToken;
  },

  apple: (): Promise<AppleAnswer | undefined> => unlessTurnedBack(Apple.appleAuthorization()),
};
