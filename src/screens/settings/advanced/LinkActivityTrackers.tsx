/*
 * Offers a switch for each health platform, Google Fit being shown on Android only. Each switch
 * reads its state from the shared 'linkActivityTrackers' setting under its own key and has its
 * provider log in or out.
 */
import { useState } from 'react';
import { requireModule } from '@/app/calls/missingModules';
import { stateStore } from '@/app/store/stateStore';
import { ble } from '@/device/ble';
import { storeSetting } from '@/device/storeSetting';
import { i18n } from '@/i18n/i18n';
import { hostOS } from '@/platform/host';
import { FormPage, SwitchContent } from '@/screens/shared/form';
import { sideTab } from '../sideTab';
import { useWatchSetting } from '../parts/useWatchSetting';

const providers = { googleFit: ble.googleFitProvider, strava: ble.stravaProvider };

/** The switch moves at once; the provider then stores how the login went. */
function Link({ platform }: { platform: keyof typeof providers }) {
  // Held in state so that the provider, and the init passed on below, stay those of the first
  // render.
  const [provider] = useState(providers[platform]);
  const { held } = useWatchSetting('linkActivityTrackers', provider.init);
  const change = (on: boolean) => {
    // Without the native module nothing is stored, so the switch keeps its position.
    if (!requireModule('HealthProviderModule')) return;
    storeSetting('linkActivityTrackers', { [platform]: on });
    void (on ? provider.doLogin() : provider.doLogout());
  };
  return (
    <SwitchContent
      label={i18n.t(`settingsLabel.${platform}`)}
      value={held[platform]}
      onConfirm={change}
    />
  );
}

/** The health platforms that get the watch's workouts. */
const LinksPage = () => (
  <FormPage>
    {hostOS() === 'android' && <Link platform="googleFit" />}
    <Link platform="strava" />
  </FormPage>
);

export const LinkActivityTrackers = sideTab(LinksPage, () => ({
  tabBarIconName: 'lat',
  tabBarColor: '#8544b8',
  tabBarLabel: i18n.t('LINKACTIVITYTRACKERS'),
  // The tab needs a known device type and is left out if that type contains pemra or virell, in
  // lower case, at any place.
  filterCondition: () => {
    const { type } = stateStore.getState().local.device;
    return !!type && !/pemra|virell/.test(type);
  },
}));
