import { FileLogger } from '@/app/log/FileLogger';
import { requestNotifications } from '@/app/permissions/androidPrompts';
import { FirebaseCloudMessage } from '@/app/push/FirebaseCloudMessage';
import { PushMessage } from '@/app/push/PushMessage';
import { subscribeToTopic } from '@/app/push/subscribeToTopic';
import { updateFirebaseToken } from '@/app/push/updateFirebaseToken';
import type { StoreOperation } from '@/app/store/types/RootState';
import { hostOS } from '@/platform/host';

/** Hands the phone's push token to the service; answers whether it took it. */
export async function uploadPushToken(token: string): Promise<boolean | undefined> {
  FileLogger.log('firebaseToken: ', token ? '***' : '');
  if (!token) {
    FileLogger.log('- firebase token is empty -');
    return undefined;
  }
  const { code } = await updateFirebaseToken({ token });
  const taken = [200, 201, 204].includes(code);
  FileLogger.log(taken ? '-- update firebase token OK --' : '-- fail to update firebase token --');
  return taken;
}

/** Has the phone receive the service's messages. */
export async function registerPushMessaging(): Promise<void> {
  if (hostOS() === 'android') {
    requestNotifications().catch(() => {});
    const token = await FirebaseCloudMessage.registerFirebaseCloudMessaging();
    uploadPushToken(token).catch(() => {});
    return;
  }
  const onToken = async (token: string) =>
    PushMessage.updateTokenSuccess((await uploadPushToken(token)) === true);
  await PushMessage.init(
    (token) => void onToken(token).catch(() => {}),
    () => {},
  );
}

/** Messages to everyone on the server set in use. */
export const subscribeEnvironmentTopicAction =
  (): StoreOperation<Promise<void>> => (dispatch, getState) =>
    dispatch(subscribeToTopic(getState().local.env ? 'api-prod' : 'api-preprod'));

/** Has this phone receive what the service sends to the person and to everyone. */
export const receivePushMessages = (): StoreOperation<Promise<void>> => async (dispatch) => {
  await registerPushMessaging().catch(() => {});
  await dispatch(subscribeEnvironmentTopicAction()).catch(() => {});
};
