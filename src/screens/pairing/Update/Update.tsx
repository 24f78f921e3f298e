import { Image } from 'expo-image';
import { ScrollView, StyleSheet, View } from 'react-native';
import { devices } from '@/app/config/devices';
import { useBackKey } from '@/screens/shared/useBackKey';
import { UPDATE_STATE } from '@/services/firmware/updateState';
import { globalStyles, mixin, NavigationButtons, SafeAreaView, themes } from '@/ui';
import { CentredText } from '@/ui/basics/CentredText';
import { HeaderContentBlock } from '@/ui/basics/HeaderContentBlock';
import { Advice } from '@/screens/shared/update/Advice';
import { HowFar } from '@/screens/shared/update/HowFar';
import { updateTexts } from './updateTexts';
import { useUpdate } from './useUpdate';

const { UPDATING, SUCCESS, FAILED } = UPDATE_STATE;

/** Brings new firmware to the watch. */
export function Update() {
  const { type, updateState, downloadProgress, updateProgress, canClose, leave } = useUpdate();
  useBackKey();
  const { title, content, note, advice } = updateTexts(updateState, type);
  const pictures = devices[type]?.update;
  const isOver = updateState === SUCCESS || updateState === FAILED;
  const picture = { [SUCCESS]: pictures?.success, [FAILED]: pictures?.fail }[Number(updateState)];

  return (
    <SafeAreaView style={globalStyles.fullContainer}>
      <View style={styles.close}>
        {canClose && <NavigationButtons cancel iconSize={27} onCancel={leave} />}
      </View>
      <ScrollView contentContainerStyle={styles.page}>
        <HeaderContentBlock
          headerLabels={title}
          contentLabels={content}
          containerStyle={styles.top}
        />
        <Image
          source={picture ?? pictures?.updating}
          contentFit="contain"
          style={[styles.picture, advice.length > 0 && styles.yielding]}
        />
        {!isOver && <HowFar {...(updateState === UPDATING ? updateProgress : downloadProgress)} />}
        {note !== undefined && <CentredText style={styles.note}>{note}</CentredText>}
        {advice.length > 0 && <Advice lines={advice} />}
      </ScrollView>
      {isOver && <NavigationButtons confirm onOK={leave} style={styles.confirm} />}
    </SafeAreaView>
  );
}

const { zoom } = mixin;
const { middle } = themes.fontSize;

const styles = StyleSheet.create({
  close: { justifyContent: 'flex-end', height: zoom(36) },
  top: { paddingTop: zoom(4) },
  page: { flexGrow: 1, alignItems: 'center', gap: zoom(16), paddingBottom: zoom(20) },
  picture: { flex: 1, width: '80%', minHeight: zoom(150) },
  // On a small phone the advice comes first.
  yielding: { minHeight: zoom(60) },
  note: {
    ...mixin.regularFont(middle),
    lineHeight: zoom(middle + 6),
    marginHorizontal: zoom(28),
  },
  confirm: { marginTop: zoom(8), marginBottom: zoom(24) },
});
