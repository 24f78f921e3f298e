import { ScrollView, StyleSheet } from 'react-native';
import { useClose } from '@/screens/shared/useClose';
import { useParams } from '@/screens/shared/useParams';
import { globalStyles, i18n, SafeAreaView, screenStyles, themes } from '@/ui';
import { circle } from '../preview/geometry';
import { WatchFacePageHeader } from '../WatchFacePageHeader';
import { ImageItem, type ImageItemProps } from './ImageItem';

export interface WFChooseParams {
  options: readonly ImageItemProps['source'][];
  page: ImageItemProps['type'];
  callback: (position: number) => void;
}

const { width } = screenStyles;
const contentStyle = { outerStyle: circle(0.45 * width), innerStyle: circle(0.4 * width) };

/** Dials or hands to choose one from. */
export function WFChoose() {
  const { options = [], page, callback } = useParams<'WFChoose'>();
  const goBack = useClose();
  return (
    <SafeAreaView forceInset={themes.forceInset.top} style={globalStyles.container}>
      <WatchFacePageHeader select color="#4c4e54" onPress={goBack} />
      <ScrollView style={styles.ground} contentContainerStyle={styles.grid}>
        {options.map((source, position) => (
          <ImageItem
            key={position}
            source={source}
            type={page}
            label={`${i18n.t('watchFaceLabel')} ${position + 1}`}
            wrapperStyle={styles.cell}
            contentStyle={contentStyle}
            onPress={() => {
              callback?.(position);
              goBack();
            }}
          />
        ))}
      </ScrollView>
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  ground: { backgroundColor: '#e9ebee' },
  grid: { flexDirection: 'row', flexWrap: 'wrap', paddingBottom: 32 },
  cell: { width: '50%', height: 0.5 * width },
});
