/*
 * Draws the track small inside a button and, while isBig is set, a second time over the whole
 * screen. The state stays with the small map: the big one only calls onClose, which clears isBig,
 * and the effect's cleanup then takes the overlay away.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { StatusBar } from '@/platform/views/StatusBar';
import { i18n, Icon, mixin, SafeAreaView, themes, Touchable } from '@/ui';
import { OverlayStack } from '@/ui/overlays/OverlayStack';
import { useClosing } from '@/ui/overlays/useClosing';
import { TrackMap, type MapSource } from './TrackMap';

/** The track above the figures. A press shows it on the whole screen. */
export function MapArea({ data, color }: MapSource) {
  const [isBig, setIsBig] = useState(false);
  useEffect(() => {
    // The returned hide is the effect's cleanup. It runs when isBig is cleared, when the track or
    // its colour changes, before a new overlay is shown, and when the page goes, so no overlay
    // outlives it.
    if (!isBig) return;
    return OverlayStack.show(<BigMap data={data} color={color} onClose={() => setIsBig(false)} />)
      .hide;
  }, [isBig, data, color]);
  return (
    <Touchable
      accessibilityLabel={i18n.t('track')}
      activeOpacity={0.8}
      onPress={() => setIsBig(true)}
    >
      <TrackMap data={data} color={color} style={styles.small} />
    </Touchable>
  );
}

function BigMap({ onClose, ...source }: MapSource & { onClose: () => void }) {
  useClosing(onClose);
  return (
    <View style={StyleSheet.absoluteFill}>
      <StatusBar barStyle="light-content" />
      <TrackMap {...source} style={StyleSheet.absoluteFill} />
      <SafeAreaView forceInset={themes.forceInset.bottom} style={styles.bottom}>
        <Icon
          name="mapup"
          size={28}
          accessibilityLabel={i18n.t('CLOSE')}
          style={styles.close}
          onPress={onClose}
        />
      </SafeAreaView>
    </View>
  );
}

/**
 * The big map is positioned absolutely and takes no room in the layout, so the automatic top
 * margin alone pushes the button to the bottom.
 */
const styles = StyleSheet.create({
  small: { height: mixin.zoom(180) },
  bottom: { alignItems: 'center', marginTop: 'auto' },
  close: { marginBottom: 24, padding: 10, borderRadius: 24, backgroundColor: themes.color.white },
});
