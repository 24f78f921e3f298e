import type { IotState } from './types/iot';
import type { KeptScale } from './types/tarvel';

/** The scale's keys and invitation tokens: in the slice while the app runs, in the keychain between its runs. */
interface ScaleKeys {
  userKey?: string;
  roleSecretKey?: string;
  deviceSecretKey?: string;
  invitationToken?: string;
  tokenInfo?: IotState['tarvel']['tokenInfo'];
}

/** Splits the slice into what may be stored in the clear and the keys. */
export function withoutKeys(iot: IotState): { bare: IotState; keys: ScaleKeys } {
  const { tarvel } = iot;
  const { secretKey: deviceSecretKey, ...deviceInfo } = tarvel.deviceInfo;
  const { invitationToken, scaleRoleInfo = {}, ...userInfo } = tarvel.userInfo;
  const { userKey, secretKey: roleSecretKey, ...role } = scaleRoleInfo;
  const bare: IotState = {
    ...iot,
    tarvel: {
      ...tarvel,
      deviceInfo,
      userInfo: { ...userInfo, scaleRoleInfo: role } as IotState['tarvel']['userInfo'],
      tokenInfo: {},
    },
  };
  const tokenInfo = Object.keys(tarvel.tokenInfo).length > 0 ? tarvel.tokenInfo : undefined;
  return {
    bare,
    keys: { userKey, roleSecretKey, deviceSecretKey, invitationToken, tokenInfo },
  };
}

/** What an account finds again at its next sign-in. */
export function keptScale(iot: IotState): KeptScale {
  const { deviceInfo, googleFitStatus } = withoutKeys(iot).bare.tarvel;
  return { deviceInfo, googleFitStatus };
}

const given = <T extends object>(record: T): T =>
  Object.fromEntries(Object.entries(record).filter(([, value]) => value !== undefined)) as T;

/** Puts the keys back where the scale's screens read them. */
export function withKeys(bare: IotState, keys: ScaleKeys): IotState {
  const { tarvel } = bare;
  return {
    ...bare,
    tarvel: {
      ...tarvel,
      deviceInfo: { ...tarvel.deviceInfo, ...given({ secretKey: keys.deviceSecretKey }) },
      userInfo: {
        ...tarvel.userInfo,
        ...given({ invitationToken: keys.invitationToken }),
        scaleRoleInfo: {
          ...tarvel.userInfo.scaleRoleInfo,
          ...given({ userKey: keys.userKey, secretKey: keys.roleSecretKey }),
        },
      },
      tokenInfo: keys.tokenInfo ?? {},
    },
  };
}
