import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useDispatch } from 'react-redux';
import { appEvents } from '@/app/events/appEvents';
import { resetAction } from '@/app/navigation/navigationActions';
import type { AppDispatch } from '@/app/store/types/RootState';
import { tarvelTutorialAction } from '@/scale/services/state/writers';
import { useClose } from '@/screens/shared/useClose';
import { useParams } from '@/screens/shared/useParams';
import { globalStyles, Icon, mixin, NavigationButtons, SafeAreaView } from '@/ui';
import { Pager } from '@/ui/swiping/Pager';
import { ACCENT, pages } from './pages';

function renderPage(at: number) {
  const Page = pages[at];
  return (
    <ScrollView
      bounces={false}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={styles.page}
    >
      {Page && <Page />}
    </ScrollView>
  );
}

/** How to use the scale. It ends a set-up, and can be read again from the settings. */
export function ScaleTutorialPage() {
  const dispatch = useDispatch<AppDispatch>();
  const goBack = useClose();
  const { isFromSetting } = useParams<'ScaleTutorial'>();
  const [index, setIndex] = useState(0);
  useEffect(() => dispatch(tarvelTutorialAction(true)), [dispatch]);

  function next() {
    appEvents.emit('refreshDashboard');
    dispatch(resetAction('IoTMain'));
  }

  return (
    <SafeAreaView style={globalStyles.fullContainer}>
      {isFromSetting && (
        <Icon name="ioniconArrowBack" size={zoom(27)} style={styles.back} onPress={goBack} />
      )}
      <Pager
        count={pages.length}
        index={index}
        onChange={setIndex}
        color={ACCENT}
        renderPage={renderPage}
      />
      {!isFromSetting && <NavigationButtons confirm style={styles.confirm} onOK={next} />}
    </SafeAreaView>
  );
}

const { zoom } = mixin;

const styles = StyleSheet.create({
  back: { alignSelf: 'flex-start', marginTop: zoom(16), marginLeft: zoom(16) },
  page: { gap: zoom(12), paddingVertical: zoom(16), paddingHorizontal: zoom(38) },
  confirm: { marginBottom: zoom(16) },
});
