import { useState } from 'react';
import { useDispatch } from 'react-redux';
import { AppConstants } from '@/app/config/AppConstants';
import { navigateAction } from '@/app/navigation/navigationActions';
import { subscribeToTopic } from '@/app/push/subscribeToTopic';
import type { AppDispatch, StoreOperation } from '@/app/store/types/RootState';
import { i18n } from '@/i18n/i18n';
import { getStoredDeviceDetailsAction } from '@/scale/services/state/currentScale';
import { storeTarvelUserInfo, storeTarvelWifiInfo } from '@/scale/services/state/writers';
import { topicMap } from '@/scale/services/topicMap';
import { useBackKey } from '@/screens/shared/useBackKey';
import { NavigationButtons } from '@/ui';
import { StepPage, useIsWifiChange } from './StepPage';

const SECOND_TOPIC_MS = 1000;

/** Goes on by what the person is to the scale. */
const finish =
  (isWifiChange: boolean): StoreOperation =>
  (dispatch, getState) => {
    void dispatch(getStoredDeviceDetailsAction());
    if (isWifiChange) {
      dispatch(storeTarvelWifiInfo({ isModify: false }));
      dispatch(navigateAction('IoTMain'));
      return;
    }
    const subscribe = (topic: string) => void dispatch(subscribeToTopic(topic)).catch(() => {});
    subscribe('tarvel');
    setTimeout(() => subscribe(topicMap.reminder), SECOND_TOPIC_MS);
    const { isAdmin, isInvitedUser } = getState().iot.tarvel.userInfo;
    dispatch(navigateAction(isAdmin && !isInvitedUser ? 'InvitationHome' : 'ScaleTutorial'));
    if (isInvitedUser) dispatch(storeTarvelUserInfo({ isInvitedUser: false }));
  };

/** Says that the set-up, or the change of the Wi-Fi, has succeeded. */
export function ScaleDeviceConnectPage() {
  const dispatch = useDispatch<AppDispatch>();
  // The confirm ends the change, while this page can still be seen and pressed.
  const [isWifiChange] = useState(useIsWifiChange());
  // Under this page lies a registration that has ended.
  useBackKey();
  return (
    <StepPage
      title={i18n.t(isWifiChange ? 'UpdateWiFiConfigTitle' : 'setup')}
      text={i18n.t(isWifiChange ? 'UpdateWiFiConfigSuccessful' : 'iotSuccessfulPairing')}
      hint={i18n.t('iotAllSet')}
      picture={AppConstants.tarvelDefaultImage}
      buttons={<NavigationButtons confirm onOK={() => dispatch(finish(isWifiChange))} />}
    />
  );
}
