/*
 * Shows the explanations for a group of metrics as pages to swipe through. The route's `item` and
 * `title` lists run in parallel, and the name of the first item picks the pages. The page index is
 * the only state: from it follow the metric explained, the title, and the colours of the pill and
 * the pager.
 */
import { useNavigation } from '@react-navigation/native';
import { useState, type ComponentType } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import type { ScaleMetric } from '@/app/store/types/tarvel';
import { useParams } from '@/screens/shared/useParams';
import { Pager } from '@/ui/swiping/Pager';
import { scaleColors } from '../scaleColors';
import { ScaleHeaderBar } from '../parts/ScaleHeaderBar';
import { ScaleCard, ScalePage } from '../parts/ScalePage';
import { ScaleTitlePill } from '../parts/ScaleTitlePill';
import { swiperArrows } from '../parts/SwiperArrow';
import { InfoButton } from './InfoButton';
import {
  InfoBmi,
  InfoBodyFat,
  InfoBodyFat2,
  InfoBoneMass,
  InfoMuscle,
  InfoMuscle2,
  InfoWater,
  InfoWater2,
  type InfoPageProps,
} from './pages';

/** A page, and which of the group's two metrics it belongs to. */
type Page = [page: ComponentType<InfoPageProps>, item: 0 | 1];

/**
 * Keyed by the first metric of a group. A first item without an entry here gives an empty pager.
 */
const pagesOf: Partial<Record<ScaleMetric, Page[]>> = {
  weight: [[InfoBmi, 0]],
  fat: [
    [InfoBodyFat, 0],
    [InfoBodyFat2, 0],
    [InfoMuscle, 1],
    [InfoMuscle2, 1],
  ],
  bone: [
    [InfoBoneMass, 0],
    [InfoWater, 1],
    [InfoWater2, 1],
  ],
};

/** What a group's values mean, and which are healthy. */
export function InformationScreen() {
  const navigation = useNavigation();
  const { item = [], title = [] } = useParams<'Information'>();
  const [index, setIndex] = useState(0);
  const pages = (item[0] && pagesOf[item[0].name]) ?? [];
  // In the `fat` group, index 2 is `InfoMuscle`, which gives 1: the title and its gradient then
  // come from the second item. Without pages it falls back to 0.
  const own = pages[index]?.[1] ?? 0;
  // The weight has no page of its own: the BMI speaks for it.
  const isBmi = item[0]?.name === 'weight';
  const titled = isBmi ? 1 : own;
  const [left, right] = item[titled]?.headerGradient ?? [];
  // The tables keep one gradient on all pages of a group, the first item's, except that the BMI
  // page takes the second item's.
  const tables = item[isBmi ? 1 : 0];
  const color = item[own]?.headerGradient[1] ?? scaleColors.teal;

  const renderPage = (at: number) => {
    const [Shown] = pages[at] ?? [];
    return (
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.page}>
        {Shown && tables && <Shown headerGradient={tables.headerGradient} />}
      </ScrollView>
    );
  };

  return (
    <ScalePage>
      <ScaleHeaderBar goBack backOnPress={navigation.goBack} customHeaderIcon={<InfoButton />} />
      <ScaleCard>
        <ScaleTitlePill title={title[titled]} firstStopColor={left} secondStopColor={right} />
        <Pager
          count={pages.length}
          index={index}
          onChange={setIndex}
          renderPage={renderPage}
          color={color}
          arrows={swiperArrows(color)}
        />
      </ScaleCard>
    </ScalePage>
  );
}

const styles = StyleSheet.create({ page: { paddingHorizontal: 30, paddingBottom: 20 } });
