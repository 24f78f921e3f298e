import { useDispatch } from 'react-redux';
import { resetAction } from '@/app/navigation/navigationActions';
import type { AppDispatch } from '@/app/store/types/RootState';
import { PairingPage } from '@/screens/pairing/PairingPage';
import { NavigationButtons } from '@/ui';

export function PlainTutorial() {
  const dispatch = useDispatch<AppDispatch>();
  const goHome = () => dispatch(resetAction('IoTMain'));
  return <PairingPage title="Tutorial" buttons={<NavigationButtons confirm onOK={goHome} />} />;
}
