/*
 * Offers the ways to the preset faces, the person's own creations and the store, as `hubEntries`
 * decides from the local state. For a linked Virell or Virell Plus, a picture or a set of steps
 * takes the place of the presets. Entries can show without a link, so the link is checked when one
 * that needs it is pressed. The store is entered after a permission has been granted.
 */
import { useState } from 'react';
import { StyleSheet, Text } from 'react-native';
import { shallowEqual, useDispatch, useSelector, useStore } from 'react-redux';
import { AppConstants } from '@/app/config/AppConstants';
import { navigateAction } from '@/app/navigation/navigationActions';
import { writeExtPermission } from '@/app/permissions/androidPrompts';
import { iosPermissions } from '@/app/permissions/iosPermissions';
import type { AppDispatch, RootState } from '@/app/store/types/RootState';
import { hostOS } from '@/platform/host';
import { WordedPicture } from '@/platform/views/WordedPicture';
import { useGoOn } from '@/screens/shared/useGoOn';
import { i18n, Icon, mixin, SafeAreaView, themes, Toast, Touchable, type IconName } from '@/ui';
import { hubEntries, hubLanguageCode } from './hub';
import { VirellPlusFaceInfo } from './VirellPlusFaceInfo';

/** What the watch can do with faces. A Virell's are chosen on the band, so its owner is only told how. */
export function WFHome() {
  const dispatch = useDispatch<AppDispatch>();
  const goOn = useGoOn();
  const { getState } = useStore<RootState>();
  // `hubEntries` builds a new object on each call. `shallowEqual` compares its four booleans
  // instead, so the page is drawn again when one of them changes and not at every change in the
  // store.
  const { picture, info, creations, store } = useSelector(
    ({ local }: RootState) => hubEntries(local),
    shallowEqual,
  );

  function openForWatch(route: 'WFSelect' | 'WFCreate') {
    // Read at the press and not at the render, so the check and the type handed on belong to the
    // watch as it is now. Without a link the presets entry is still there, and a press on it ends
    // in the toast.
    const { isConnect, type: deviceType } = getState().local.device;
    if (isConnect) dispatch(navigateAction(route, { params: { deviceType } }));
    else Toast.show(i18n.t('noConnected'));
  }

  async function openStore() {
    const ask = hostOS() === 'ios' ? iosPermissions.photoLibraryIOS : writeExtPermission;
    // A request that fails counts as a refusal. Any answer other than exactly `true` leaves the
    // person on this page, without a message.
    if ((await ask().catch(() => false)) === true) goOn('WFStore');
  }

  const labels = i18n.t('customLabel');
  return (
    <SafeAreaView forceInset={themes.forceInset.top} style={styles.page}>
      {picture && <VirellPicture />}
      {info && <VirellPlusFaceInfo />}
      {!picture && !info && (
        <Entry
          icon="watchFaceSelect"
          lines={labels.selectWatchFace}
          onPress={() => openForWatch('WFSelect')}
        />
      )}
      {creations && (
        <Entry
          icon="watchFaceCreation"
          lines={labels.creations}
          onPress={() => openForWatch('WFCreate')}
        />
      )}
      {store && <Entry icon="watchFaceStore" lines={labels.watchFaceStore} onPress={openStore} />}
    </SafeAreaView>
  );
}

function VirellPicture() {
  // Worked out once, when the picture first appears: "fr-CA" becomes "fr", while a Chinese tag
  // becomes "zh" or "zh_tw".
  const [language] = useState(() => hubLanguageCode(AppConstants.locale()));
  const { wfVirell, wfLocales } = AppConstants.watchface.virell;
  // `wfLocales` turns the language into an index of `wfVirell`. An unlisted language falls back to
  // the English index, and then to 0. It has to be `??`, since 0 is itself a valid index that `||`
  // would pass over.
  return (
    <WordedPicture
      source={wfVirell[wfLocales[language] ?? wfLocales.en ?? 0]?.source}
      alt={i18n.t('VirellPlus_WatchFaceTitle')}
      style={styles.picture}
    />
  );
}

interface EntryProps {
  icon: IconName;
  lines: readonly string[];
  onPress: () => void;
}

/**
 * The first line is light and the later ones bold, each on a row of its own; a screen reader gets
 * them joined as one name.
 */
const Entry = ({ icon, lines, onPress }: EntryProps) => (
  <Touchable accessibilityLabel={lines.join(' ')} style={styles.entry} onPress={onPress}>
    <Icon name={icon} size={mixin.zoom(48)} color={themes.color.red} style={styles.icon} />
    {lines.map((line, at) => (
      <Text key={at} style={[at === 0 ? styles.light : styles.bold, styles.line]}>
        {line}
      </Text>
    ))}
  </Touchable>
);

const { zoom } = mixin;
const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: zoom(24) },
  picture: { flex: 1, alignSelf: 'stretch' },
  entry: { alignItems: 'center', ...mixin.padding(zoom(14), zoom(30)) },
  icon: { marginBottom: zoom(10) },
  light: mixin.lightFont(20, undefined, 1),
  bold: mixin.boldFont(20, undefined, 1),
  line: { lineHeight: zoom(24), textAlign: 'center' },
});
