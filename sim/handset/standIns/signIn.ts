import { constants, idle, type StandIn } from '../StandIn';

/** The packages of the sign-in services, on the sheet of the simulated phone. */
export const standIn: StandIn = (handset) => {
  const { phone, build, os } = handset;
  let token: string | null = null;
  const facebook = {
    FBSettings: idle('initializeSDK'),
    FBLoginManager: {
      logOut: () => (token = null),
      logInWithPermissions: handset.late(async () => {
        token = await handset.call<string | null>('SignIn', 'facebook');
        return { isCancelled: !token };
      }),
    },
    // An iPhone that may not be tracked signs in with "Limited Login", which gives no access token.
    FBAccessToken: {
      getCurrentAccessToken: (tell: (found: object | null) => void) =>
        handset.later(() => tell(os === 'android' && token ? { accessToken: token } : null)),
    },
    FBAuthenticationToken: {
      getAuthenticationToken: (tell: (found: object | null) => void) =>
        handset.later(() => tell(token ? { authenticationToken: token } : null)),
    },
    FBAppEventsLogger: constants({ AppEvents: {}, AppEventParams: {} }),
  };
  const { facebookAppId } = { ...phone.settings(), ...build.settings };
  return { modules: { RNGoogleSignin: constants({}), ...(facebookAppId && facebook) } };
};
