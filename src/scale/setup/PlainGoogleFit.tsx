import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { useDispatch } from 'react-redux';
import { storeTarvelGoogleFitStatus } from '@/scale/services/state/writers';
import { PairingPage } from '@/screens/pairing/PairingPage';
import { NavigationButtons } from '@/ui';

/** The dashboard offers it until it has been shown once. */
export function PlainGoogleFit() {
  const dispatch = useDispatch();
  const navigation = useNavigation();
  useEffect(() => void dispatch(storeTarvelGoogleFitStatus({ isFirstUse: false })), [dispatch]);
  return (
    <PairingPage
      title="Google Fit"
      buttons={<NavigationButtons confirm onOK={navigation.goBack} />}
    />
  );
}
