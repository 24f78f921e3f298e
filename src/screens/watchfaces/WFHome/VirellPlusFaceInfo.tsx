/*
 * Shows three steps, each a picture above its caption, under a title that stays in place while the
 * steps scroll. The first two stand side by side and the third has a line to itself.
 */
import { Image } from 'expo-image';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { virellPlusFaces } from '@/app/config/pictures/faces/virell';
import { i18n, mixin, screenStyles } from '@/ui';

/**
 * On a width of 360 this gives 163.125. Two such steps take 326.25 and leave 33.75, which the row
 * spreads around them.
 */
const narrow = (screenStyles.width * 145) / 320;

/** How the face of a Virell Plus is changed on the band. */
export const VirellPlusFaceInfo = () => (
  <View style={styles.page}>
    <Text role="heading" style={styles.title}>
      {`—— ${i18n.t('VirellPlus_WatchFaceTitle')} ——`}
    </Text>
    <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.steps}>
      <View style={styles.row}>
        <Step step={1} width={narrow} />
        <Step step={2} width={narrow} />
      </View>
      <Step step={3} width={250} />
    </ScrollView>
  </View>
);

/**
 * Steps count from 1 and the pictures from 0: step 3 shows `virellPlusFaces[2]` with the text
 * `VirellPlus_WatchFace3`. The picture's box has a fixed size, so `width` decides where the
 * caption wraps and not how large the picture is.
 */
const Step = ({ step, width }: { step: 1 | 2 | 3; width: number }) => (
  <View style={[styles.step, { width }]}>
    <Image source={virellPlusFaces[step - 1]} contentFit="contain" style={styles.picture} />
    <Text style={styles.caption}>{i18n.t(`VirellPlus_WatchFace${step}`)}</Text>
  </View>
);

const { zoom } = mixin;
const styles = StyleSheet.create({
  page: { flex: 1, alignSelf: 'stretch' },
  title: { ...mixin.boldFont(17), lineHeight: zoom(22), textAlign: 'center', padding: zoom(20) },
  steps: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 24,
    paddingBottom: 24,
  },
  row: { flexDirection: 'row', alignSelf: 'stretch', justifyContent: 'space-evenly' },
  step: { alignItems: 'center', gap: 12 },
  picture: { width: 100, height: 182 },
  caption: { ...mixin.regularFont(13), lineHeight: zoom(18), textAlign: 'center' },
});
