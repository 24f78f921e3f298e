import { useNavigation, type NavigationProp } from '@react-navigation/native';
import { useEffect } from 'react';
import type { PageParams } from '@/app/navigation/routes';
import { i18n } from '@/i18n/i18n';
import { hostOS } from '@/platform/host';
import { createSideSlider } from '@/screens/home/createSideSlider';
import { useParams } from '@/screens/shared/useParams';
import { alertOperations } from '@/ui/alerts/alertState';
import { OryneEqualizerScreen } from './equalizer/OryneEqualizerScreen';
import { OryneHomeScreen } from './guides/OryneHomeScreen';

const Home = () => (hostOS() === 'android' ? <OryneEqualizerScreen /> : <OryneHomeScreen />);
const SideSlider = createSideSlider(Home, 0);

/** Says once what someone should know who has just connected earbuds to an iPhone. */
function useInfo(): void {
  const navigation = useNavigation<NavigationProp<Pick<PageParams, 'OryneOTAMain'>>>();
  const { showInfo } = useParams<'OryneOTAMain'>();
  useEffect(() => {
    if (!showInfo) return;
    alertOperations.alert({ labels: i18n.t('ImportantInformationIOS132'), confirm: true });
    navigation.setParams({ showInfo: false });
  }, [showInfo, navigation]);
}

/** The earbuds' part of the app behind the drawer of products. */
export function OryneOTAMain() {
  useInfo();
  return <SideSlider />;
}

/** The guides as a page of the stack. */
export function EarphoneMain() {
  useInfo();
  return <OryneHomeScreen />;
}
