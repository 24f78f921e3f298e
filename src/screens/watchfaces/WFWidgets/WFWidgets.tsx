import { ScrollView, StyleSheet, View } from 'react-native';
import { useDispatch, useStore } from 'react-redux';
import type { AppDispatch, RootState } from '@/app/store/types/RootState';
import { useClose } from '@/screens/shared/useClose';
import { useParams } from '@/screens/shared/useParams';
import { replaceWatchfaceShow } from '@/services/faces/design/designActions';
import { globalStyles, i18n, mixin, NavigationButtons, SafeAreaView, useAlert } from '@/ui';
import { getWidgetPalette } from '../preview/palette';
import { WatchPreview } from '../preview/WatchPreview';
import { WatchFacePageHeader } from '../WatchFacePageHeader';
import { WidgetButton } from './WidgetButton';

/** The editor of structure, widgets, dial and hands. It works on a copy, which only its confirm button keeps. */
export function WFWidgets() {
  const { deviceType = '', element, top, left } = useParams<'WFWidgets'>();
  const dispatch = useDispatch<AppDispatch>();
  const store = useStore<RootState>();
  const goBack = useClose();
  const { alert } = useAlert();

  function confirm() {
    const { struct, hand, dial } = store.getState().cache.watchfaceConfig;
    if (!(struct || hand || dial))
      return alert({ labels: [i18n.t('noWidgetAlert')], confirm: true });
    dispatch(replaceWatchfaceShow());
    goBack();
  }

  return (
    <View style={globalStyles.container}>
      <SafeAreaView style={styles.page}>
        <WatchFacePageHeader onPress={goBack} />
        <WatchPreview injectWatch="watchface" deviceType={deviceType} />
        <ScrollView style={styles.list} contentContainerStyle={styles.rows}>
          {getWidgetPalette(deviceType).items.map((row, at) => (
            <View key={at} style={styles.row}>
              {row.map((item) => (
                <WidgetButton key={item.name} {...item} />
              ))}
            </View>
          ))}
        </ScrollView>
        <NavigationButtons prev confirm style={styles.buttons} onCancel={goBack} onOK={confirm} />
      </SafeAreaView>
      <View aria-hidden pointerEvents="none" style={{ position: 'absolute', top, left }}>
        {element}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center' },
  list: { width: '94%' },
  // A long label reaches beyond its button, and the list cuts at its edge.
  rows: { flexGrow: 1, justifyContent: 'center', paddingLeft: mixin.zoom(7) },
  row: { flexDirection: 'row', alignItems: 'flex-start' },
  buttons: { marginVertical: mixin.zoom(10) },
});
