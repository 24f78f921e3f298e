import { useNavigation } from '@react-navigation/native';
import { useRef } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { useSelector } from 'react-redux';
import type { RootState } from '@/app/store/types/RootState';
import { snapshot } from '@/platform/pictures/snapshot';
import { RefView } from '@/screens/shared/RefView';
import { useOneAtATime } from '@/screens/shared/useOneAtATime';
import { useParams } from '@/screens/shared/useParams';
import {
  GradientView,
  Icon,
  mixin,
  NavigationButtons,
  SafeAreaView,
  screenStyles,
  themes,
  Toast,
} from '@/ui';
import { INK, SportItemText } from '../workouts/detail/Statistics';
import { TrackMap } from '../workouts/detail/TrackMap';
import { publishMessage, SHARE_FAILED } from './publishMessage';
import { shareAction } from './shareAction';

const { zoom } = mixin;
const { white } = themes.color;
const W = screenStyles.width;
const BAR = 100;

async function post(card: View | null): Promise<void> {
  const told = await snapshot(card, { result: 'tmpfile' })
    .then((picture) => publishMessage({}, picture))
    .catch(() => SHARE_FAILED);
  Toast.show(told, 1000);
}

/** A workout's card, for the share sheet or the community. */
export function SportShare() {
  const navigation = useNavigation();
  const { mapSource, shareType = '' } = useParams<'SportShare'>();
  const { bar, final } = useSelector(({ cache }: RootState) => cache.sportDetails);
  const card = useRef<View>(null);
  const run = useOneAtATime('service');
  const share = () =>
    run(
      shareType.toLowerCase() === 'socials' ? shareAction(card.current) : () => post(card.current),
    );
  return (
    <SafeAreaView forceInset={themes.forceInset.top} style={styles.page}>
      <ScrollView bounces={false} contentContainerStyle={styles.content}>
        <View style={styles.middle}>
          <Text style={styles.heading}>Share Activity</Text>
          <Text style={styles.where}>{shareType.toUpperCase()}</Text>
        </View>
        <View style={styles.square}>
          <RefView ref={card}>
            {mapSource && <TrackMap {...mapSource} style={styles.map} />}
            {mapSource && <Icon name="quillmor" size={60} color={white} style={styles.logo} />}
            <GradientView colors={bar.color} end={[1, 0]} style={styles.bar}>
              <View style={styles.middle}>
                <Text style={styles.title}>{bar.title}</Text>
                <Text style={styles.date}>{bar.period}</Text>
              </View>
              <View style={styles.figures}>
                {final[0]?.map((figure) => (
                  <SportItemText key={figure.name} {...figure} color={white} />
                ))}
              </View>
            </GradientView>
          </RefView>
        </View>
        <NavigationButtons
          prev
          confirm
          iconSize={40}
          color={INK}
          onCancel={() => navigation.isFocused() && navigation.goBack()}
          onOK={share}
        />
      </ScrollView>
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: themes.color.pageBackgroundColor },
  content: { flexGrow: 1, justifyContent: 'space-evenly', gap: 8, paddingVertical: 4 },
  middle: { alignItems: 'center' },
  heading: { ...mixin.boldFont(20, INK), lineHeight: zoom(26) },
  where: { ...mixin.lightFont(14, INK, 1), lineHeight: zoom(20) },
  square: { height: W, justifyContent: 'center' },
  map: { height: W - BAR },
  logo: { position: 'absolute', top: 0.05 * W, right: 0.05 * W },
  bar: { height: BAR, justifyContent: 'space-between', padding: 0.02 * W },
  title: { ...mixin.boldFont(20, white), lineHeight: zoom(24) },
  date: { ...mixin.mediumFont(12, white), lineHeight: zoom(16) },
  figures: { flexDirection: 'row', justifyContent: 'space-between', marginHorizontal: 0.08 * W },
});
