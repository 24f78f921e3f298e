/*
 * Lists the guide topics under the device status, each button opening its guide as a layer.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { i18n } from '@/i18n/i18n';
import { AvatarDeviceStatus } from '@/screens/home/AvatarDeviceStatus';
import { HomeHeader } from '@/screens/home/HomeHeader';
import { globalStyles, SafeAreaView } from '@/ui';
import { showInfoPage } from '../showInfoPage';
import { useEarbudsHome } from '../useEarbudsHome';
import { GuideMenuButton } from './GuideMenuButton';
import { topicIcons } from './topics';

/** The earbuds' home on an iPhone: their guides. */
export function OryneHomeScreen() {
  useEarbudsHome();
  // A topic is known only by its place in the translated list: the same index picks the icon here
  // and the guide in showInfoPage. Every translation must therefore keep the titles in the order
  // of the pictures.
  return (
    <SafeAreaView style={globalStyles.fullContainer}>
      <HomeHeader isForEarBuds />
      <ScrollView contentContainerStyle={styles.list}>
        <AvatarDeviceStatus isForEarBuds hiddenDevice style={styles.avatar} />
        {i18n.t('oryneHomePageSelections').map((title, index) => (
          <GuideMenuButton
            key={index}
            title={title}
            image={topicIcons[index]}
            onPress={() => showInfoPage(index, title)}
          />
        ))}
      </ScrollView>
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  list: { paddingBottom: 16 },
  avatar: { marginVertical: 10 },
});
