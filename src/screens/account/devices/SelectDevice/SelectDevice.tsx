/*
 * Offers to set up a device or to skip that, with targets that depend on the category read from
 * AppConfig. For IOT_DEVICES both ways lead to SetupByRole; otherwise pressing opens DeviceTypes
 * and skipping resets the navigation to Main.
 */
import { useEffect, useState } from 'react';
import { useDispatch } from 'react-redux';
import { IOT_DEVICES, WATCH } from '@/app/config/categories';
import { deviceStepPictures } from '@/app/config/pictures';
import { navigateAction, resetAction } from '@/app/navigation/navigationActions';
import { AppConfig } from '@/app/store/AppConfig';
import type { AppDispatch } from '@/app/store/types/RootState';
import { i18n } from '@/i18n/i18n';
import { CardPage } from '../../CardPage';
import { RegProgressBar } from '../../RegProgressBar';

/** The last step to a watch: pair it, or look around first. */
export function SelectDevice() {
  const dispatch = useDispatch<AppDispatch>();
  // The watch targets apply until the stored value arrives, and also when it is null.
  const [category, setCategory] = useState<string | null>(WATCH);
  // Runs once after mounting. void discards the promise, because an effect may return nothing but
  // a cleanup function.
  useEffect(() => void AppConfig.GetSelectedCategory().then(setCategory), []);
  const isForScale = category === IOT_DEVICES;
  return (
    <CardPage
      image={deviceStepPictures.watchBackground}
      labels={i18n.t('setYourDevice')}
      icon="device"
      skipText={i18n.t('notHaveDevice')}
      progress={<RegProgressBar current={20} />}
      onPress={() => dispatch(navigateAction(isForScale ? 'SetupByRole' : 'DeviceTypes'))}
      onSkip={() => dispatch(isForScale ? navigateAction('SetupByRole') : resetAction('Main'))}
    />
  );
}
