import { useState } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import type { TextKey } from '@/i18n/catalogue';
import { buildSettings } from '@/platform/buildSettings';
import { openOutside } from '@/platform/links';
import { globalStyles, i18n, mixin, SafeAreaView, themes } from '@/ui';
import { PairBack } from '@/ui/basics/PairBack';
import { Pager } from '@/ui/swiping/Pager';

interface Paragraph {
  key: Extract<TextKey, `WFS_INS${string}`>;
  look?: 'title' | 'italic' | 'point';
  /** Positions among its fragments. */
  bold?: number[];
  link?: number;
}

const lines =
  (look?: Paragraph['look']) =>
  (...keys: Paragraph['key'][]): Paragraph[] =>
    keys.map((key) => ({ key, look }));
const [plain, title, italic, points] = [lines(), lines('title'), lines('italic'), lines('point')];

const pages: Paragraph[][] = [
  [
    ...title('WFS_INS1_TITLE1', 'WFS_INS1_TITLE2'),
    ...plain('WFS_INS1_SENT1', 'WFS_INS1_SENT2', 'WFS_INS1_SENT3'),
    ...italic('WFS_INS1_SENT4'),
    ...title('WFS_INS1_TITLE3'),
    { key: 'WFS_INS1_SENT5', bold: [1, 3] },
    { key: 'WFS_INS1_SENT6', bold: [1, 3] },
    { key: 'WFS_INS1_SENT7', bold: [1] },
    ...plain('WFS_INS1_SENT8', 'WFS_INS1_SENT9', 'WFS_INS1_SENT10'),
  ],
  [
    ...title('WFS_INS2_TITLE1'),
    { key: 'WFS_INS2_SENT1', bold: [1], link: 3 },
    { key: 'WFS_INS2_SENT2', bold: [1] },
    ...italic('WFS_INS2_SENT3'),
    ...plain('WFS_INS2_SENT4', 'WFS_INS2_SENT5', 'WFS_INS2_SENT6', 'WFS_INS2_SENT7'),
    ...italic('WFS_INS2_SENT8'),
    ...plain('WFS_INS2_SENT9'),
    ...italic('WFS_INS2_SENT10'),
    ...plain('WFS_INS2_SENT11'),
  ],
  [
    ...title('WFS_INS3_TITLE1'),
    ...plain('WFS_INS3_SENT1', 'WFS_INS3_SENT2', 'WFS_INS3_SENT3'),
    ...points('WFS_INS3_PT1', 'WFS_INS3_PT2', 'WFS_INS3_PT3'),
    ...points('WFS_INS3_PT4', 'WFS_INS3_PT5', 'WFS_INS3_PT6'),
  ],
  [
    ...title('WFS_INS4_TITLE1'),
    ...plain('WFS_INS4_SENT1', 'WFS_INS4_SENT2', 'WFS_INS4_SENT3'),
    ...plain('WFS_INS4_SENT4', 'WFS_INS4_SENT5', 'WFS_INS4_SENT6'),
  ],
];

const openSite = () => void openOutside(buildSettings().watchFaceSite);

const ParagraphText = ({ paragraph: { key, look, bold, link } }: { paragraph: Paragraph }) => (
  <Text style={[styles.body, look && styles[look]]}>
    {look === 'point' && '•  '}
    {[i18n.t(key)].flat().map((fragment, at) =>
      at === link ? (
        <Text key={at} role="link" style={styles.link} onPress={openSite}>
          {fragment}
        </Text>
      ) : (
        <Text key={at} style={bold?.includes(at) && styles.bold}>
          {fragment}
        </Text>
      ),
    )}
  </Text>
);

interface StoreInstructionsProps {
  onClose: () => void;
  showCloseButton?: boolean;
}

/** How faces are fetched from the store and published in it, and its rules. */
export function StoreInstructions({ onClose, showCloseButton }: StoreInstructionsProps) {
  const [index, setIndex] = useState(0);
  return (
    <SafeAreaView forceInset={themes.forceInset.top} style={globalStyles.fullContainer}>
      <View style={globalStyles.fullContainer}>
        {showCloseButton && (
          <PairBack
            title={i18n.t('QUILLMORWATCHFACESTORE')}
            goBack={onClose}
            boxStyle={styles.header}
          />
        )}
        <Pager
          count={pages.length}
          index={index}
          onChange={setIndex}
          style={styles.pager}
          renderPage={(page) => (
            <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.page}>
              {pages[page]?.map((each) => (
                <ParagraphText key={each.key} paragraph={each} />
              ))}
            </ScrollView>
          )}
        />
      </View>
    </SafeAreaView>
  );
}

/** The pager's dots lie in the room that the pages leave below them. */
const DOTS_HEIGHT = 32;

const styles = StyleSheet.create({
  header: { top: 10 },
  pager: { marginTop: 75, marginBottom: 135 - DOTS_HEIGHT },
  page: { paddingHorizontal: mixin.zoom(36), paddingBottom: 20 },
  body: { ...mixin.regularFont(15), lineHeight: mixin.zoom(20), marginTop: 12 },
  title: { ...themes.face.Bold, marginTop: 16 },
  italic: { fontStyle: 'italic', letterSpacing: 0.5, marginTop: 5 },
  point: { marginLeft: 16, marginTop: 8 },
  bold: themes.face.Bold,
  link: { color: themes.color.blue, textDecorationLine: 'underline' },
});
