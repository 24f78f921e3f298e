/*
 * Opens the watch's repository behind a spinner, then shows the page of designs and faces. That
 * page owns what its two rows share: a remove mode for each, one drag that listens on the whole
 * page and takes the lower row as its target, and the notice of a long transfer. A design is
 * picked up in the upper row and sent when it is let go low enough to reach the lower one. If the
 * repository can't be opened, a toast appears and the page closes.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { ActivityIndicator, StyleSheet, Text, View } from 'react-native';
import { useDispatch, useStore } from 'react-redux';
import { navigateAction } from '@/app/navigation/navigationActions';
import type { AppDispatch, RootState } from '@/app/store/types/RootState';
import { useClose } from '@/screens/shared/useClose';
import { useParams } from '@/screens/shared/useParams';
import { clearWatchfaceShow } from '@/services/faces/design/designActions';
import { openRepository } from '@/services/faces/repository/WatchFaceUtil';
import { globalStyles, i18n, Icon, mixin, SafeAreaView, themes, Toast } from '@/ui';
import { CentredText } from '@/ui/basics/CentredText';
import { WatchFacePageHeader } from '../WatchFacePageHeader';
import { createDrag } from './createDrag';
import { SavedWatchfaceList } from './SavedWatchfaceList';
import { StoredWatchfaceList } from './StoredWatchfaceList';
import { useRemovableList } from './useRemovableList';
import { useSavedDesigns } from './useSavedDesigns';

const SNACKBAR_MS = 8000;

/** The designs on the phone and the faces on the watch. They wait until the watch's record is open. */
export function WFCreate() {
  const { deviceType = '' } = useParams<'WFCreate'>();
  const store = useStore<RootState>();
  const goBack = useClose();
  const [isBleInited, setIsBleInited] = useState(false);

  // An effect event sees the current `deviceType` without being a dependency, so the effect below
  // opens the repository on mount and not again when a prop changes. The device's name is read at
  // that moment, without a subscription.
  const open = useEffectEvent(() =>
    openRepository({ type: deviceType, name: store.getState().local.device.name }),
  );
  const giveUp = useEffectEvent(() => {
    Toast.show(i18n.t('setupFail'));
    goBack();
  });
  useEffect(() => {
    let isLeft = false;
    // A failure may arrive after the person has gone back. `isLeft` then holds off the toast and a
    // second `goBack`, which could close whatever page is in front by then. Success needs no such
    // check, as React ignores a state change on an unmounted component.
    open().then(
      () => setIsBleInited(true),
      () => !isLeft && giveUp(),
    );
    return () => {
      isLeft = true;
    };
  }, []);

  if (isBleInited) return <Creations deviceType={deviceType} />;
  // A watch may take its time, or never answer.
  return (
    <SafeAreaView style={globalStyles.container}>
      <WatchFacePageHeader onPress={goBack} />
      <ActivityIndicator size="large" color={themes.color.red} style={styles.waiting} />
    </SafeAreaView>
  );
}

function Creations({ deviceType }: { deviceType: string }) {
  const dispatch = useDispatch<AppDispatch>();
  const designs = useSavedDesigns(deviceType);
  // Two separate modes: a long press in one row doesn't put crosses on the faces of the other.
  const [saved, stored] = [useRemovableList(), useRemovableList()];
  // `createDrag` is passed, not called, so React runs it once for the page's life. The held design
  // and the target live in its closure; a new drag on each render would lose them in the middle of
  // a gesture, for instance when the held design changes the page's state.
  const [{ panHandlers, setTarget, hold }] = useState(createDrag);

  const [showSnackBar, setShowSnackBar] = useState(false);
  const hiding = useRef<ReturnType<typeof setTimeout>>(undefined);
  // Stops the timer when the page goes.
  useEffect(() => () => clearTimeout(hiding.current), []);
  function showSnackBarHandler() {
    setShowSnackBar(true);
    // The old timer must go first. If a second transfer began 5 seconds after the first, its
    // notice would otherwise vanish after 3 seconds instead of 8.
    clearTimeout(hiding.current);
    hiding.current = setTimeout(() => setShowSnackBar(false), SNACKBAR_MS);
  }

  // Runs before a new design is begun, and when a touch ends on the page that nothing inside it
  // has claimed. It closes both rows, so it needn't know which one was open.
  function endRemoveMode() {
    saved.close();
    stored.close();
  }

  function addDesign() {
    endRemoveMode();
    dispatch(clearWatchfaceShow());
    // `add` reads the list from the database again when it is called, so the function handed over
    // here stays good even if this render is long past by then.
    dispatch(navigateAction('WFShow', { params: { deviceType, callback: designs.add } }));
  }

  return (
    <SafeAreaView style={globalStyles.container} {...panHandlers}>
      <WatchFacePageHeader onPress={useClose()} />
      <View
        style={styles.content}
        onStartShouldSetResponder={() => saved.removeSwitch || stored.removeSwitch}
        onResponderRelease={endRemoveMode}
      >
        <Icon
          name="wfadd"
          size={mixin.zoom(84)}
          color={themes.color.red}
          accessibilityLabel={i18n.t('newWatchFace')}
          style={styles.add}
          onPress={addDesign}
        />
        <View>
          <Title lines={i18n.t('SAVED WATCH FACE')} />
          <CentredText style={styles.hint}>{i18n.t('addWatchfaceText')}</CentredText>
          <SavedWatchfaceList
            designs={designs}
            removable={saved}
            onHold={hold}
            showSnackBarHandler={showSnackBarHandler}
          />
        </View>
        <View>
          <Title lines={i18n.t('STORED IN MY WATCH')} />
          <View style={styles.rule} />
          <StoredWatchfaceList ref={setTarget} removable={stored} />
        </View>
        {showSnackBar && (
          <Text role="status" style={styles.snackBar}>
            {i18n.t('WF_SNACKBAR_NOTICE')}
          </Text>
        )}
      </View>
    </SafeAreaView>
  );
}

/**
 * The first line is light and the rest are joined in bold: `['SAVED', 'WATCH', 'FACE']` gives a
 * light "SAVED" and a bold "WATCH FACE".
 */
const Title = ({ lines: [light, ...bold] }: { lines: readonly string[] }) => (
  <Text role="heading" style={styles.title}>
    {light} <Text style={styles.bold}>{bold.join(' ')}</Text>
  </Text>
);

const { zoom } = mixin;
/**
 * In a browser, `userSelect: 'none'` on the content keeps a mouse drag from selecting the page's
 * text.
 */
const styles = StyleSheet.create({
  waiting: { flex: 1 },
  content: { flex: 1, justifyContent: 'space-evenly', userSelect: 'none' },
  add: { alignSelf: 'center' },
  title: {
    ...mixin.lightFont(20, undefined, 0.5),
    lineHeight: zoom(24),
    textAlign: 'center',
    paddingHorizontal: zoom(16),
  },
  bold: themes.face.Bold,
  hint: {
    ...mixin.regularFont(themes.fontSize.small, '#6b7078'),
    ...mixin.margin(zoom(6), zoom(20), zoom(18)),
    lineHeight: zoom(19),
  },
  rule: { height: 1, ...mixin.margin(zoom(12), zoom(20), 0), backgroundColor: themes.color.gray },
  snackBar: {
    ...mixin.regularFont(themes.fontSize.small, themes.color.white),
    position: 'absolute',
    left: 12,
    right: 12,
    bottom: 8,
    overflow: 'hidden',
    padding: 14,
    borderRadius: 8,
    lineHeight: zoom(19),
    backgroundColor: themes.color.black,
  },
});
