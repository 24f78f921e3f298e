/*
 * Builds the pages of explanations from the text lists of the catalogue and the tables of
 * reference values. Texts are picked by their place in a list, so the order of the translated
 * entries is part of the contract: an entry added in the middle shifts all that follow. Where a
 * metric has two pages, the first takes the opening entries and the second uses the next one as
 * the heading over its picture and table.
 */
import { Image } from 'expo-image';
import { StyleSheet, Text, View } from 'react-native';
import { i18n } from '@/i18n/i18n';
import { mixin, themes } from '@/ui';
import { scaleColors } from '../scaleColors';
import { scaleImages } from '../scaleImages';
import { HeadingBox, InfoText, type Gradient } from './pieces';
import { bmiRanges, boneMasses, fatRanges, muscleRanges, waterRanges } from './referenceValues';

export interface InfoPageProps {
  headerGradient: Gradient;
}

/** A question and its answer; `bullets` are the places of the entries that form a list. */
const Explanation = ({
  entries,
  bullets = [],
}: {
  entries: readonly string[];
  bullets?: number[];
}) =>
  entries.map((entry, at) => (
    <InfoText key={at} header={at === 0} bullet={bullets.includes(at)}>
      {entry}
    </InfoText>
  ));

interface RangeTableProps extends InfoPageProps {
  /** Women's and men's, after the ages where they differ by age. */
  rows: readonly (readonly string[])[];
}

function RangeTable({ rows, headerGradient }: RangeTableProps) {
  // Rows that differ by age start with the ages; a table of a single row has none. The water
  // table's row is just women's and men's values, so its column 0 is already the women's.
  const hasAges = rows.length > 1;
  // Cells are read by the place of their heading, so the headings must match the row: three with
  // ages, two without.
  const headings = [...(hasAges ? [i18n.t('AGE')] : []), i18n.t('WOMEN'), i18n.t('MEN')];
  return (
    <View style={styles.columns}>
      {headings.map((heading, column) => {
        // The ages stand out in bold and in the gradient's right colour. The values are bold only
        // in a table without ages, where they also keep the header's larger size.
        const isAge = hasAges && column === 0;
        return (
          <View key={column} style={styles.column}>
            <HeadingBox gradient={headerGradient} lines={[heading]} />
            {rows.map((row, at) => (
              <InfoText
                key={at}
                header
                bold={isAge || !hasAges}
                textStyle={[hasAges && styles.range, isAge && { color: headerGradient[1] }]}
              >
                {row[column]}
              </InfoText>
            ))}
          </View>
        );
      })}
    </View>
  );
}

export function InfoBmi({ headerGradient }: InfoPageProps) {
  // Entries 0 to 3 explain, 4 is the heading of the left column, and 5 to 8 name the four ranges
  // in the order of `bmiRanges`.
  const entries = i18n.t('tarvelBmiInfo');
  // The heading's first two words go on lines of their own; a further word would not be shown.
  const [upper, lower] = (entries[4] ?? '').split(' ');
  return (
    <>
      <Explanation entries={entries.slice(0, 4)} />
      <View style={[styles.columns, styles.below]}>
        <HeadingBox
          gradient={headerGradient}
          lines={[upper, lower]}
          height={80}
          style={styles.column}
        />
        <HeadingBox gradient={headerGradient} lines={['BMI']} height={80} style={styles.column} />
      </View>
      {bmiRanges.map((range, at) => (
        <View key={range} style={styles.columns}>
          <InfoText bold textStyle={styles.column}>
            {entries[5 + at]}
          </InfoText>
          <InfoText bold center textStyle={styles.column}>
            {range}
          </InfoText>
        </View>
      ))}
    </>
  );
}

/**
 * Takes no gradient, as it draws no table. Entry 6 is left for the second page.
 */
export const InfoBodyFat = () => <Explanation entries={i18n.t('tarvelBodyFatInfo').slice(0, 6)} />;

export const InfoBodyFat2 = (props: InfoPageProps) => (
  <>
    <InfoText header>{i18n.t('tarvelBodyFatInfo')[6]}</InfoText>
    <Image source={scaleImages.infos.fat} contentFit="contain" style={styles.fat} />
    <RangeTable {...props} rows={fatRanges} />
  </>
);

/**
 * Entries 4, 5 and 6, the fifth to the seventh, form the list; entry 9 heads the next page.
 */
export const InfoMuscle = () => (
  <Explanation entries={i18n.t('tarvelMuscleMassInfo').slice(0, 9)} bullets={[4, 5, 6]} />
);

export const InfoMuscle2 = (props: InfoPageProps) => (
  <>
    <InfoText header>{i18n.t('tarvelMuscleMassInfo')[9]}</InfoText>
    <Image source={scaleImages.infos.mass} contentFit="contain" style={styles.muscle} />
    <RangeTable {...props} rows={muscleRanges} />
  </>
);

export function InfoBoneMass({ headerGradient }: InfoPageProps) {
  // The first three entries explain; 3 and 4 head the columns of body weights and bone masses.
  const entries = i18n.t('tarvelBoneMassInfo');
  // Four words make three lines: "a b c d" becomes "a", "b c" and "d". With fewer words the lines
  // left empty are skipped by `HeadingBox`.
  const words = (entries[4] ?? '').split(' ');
  // Shared by the heads of columns and rows, so that all of them start from the same, smaller text
  // size.
  const box = { gradient: headerGradient, textSize: 16 };
  return (
    <>
      <Explanation entries={entries.slice(0, 3)} />
      <View style={[styles.columns, styles.below]}>
        <View style={styles.sex} />
        <HeadingBox {...box} lines={[entries[3]]} height={80} style={styles.column} />
        <HeadingBox
          {...box}
          lines={[words[0], words.slice(1, 3).join(' '), words[3]]}
          height={80}
          style={styles.column}
        />
      </View>
      {(['WOMEN', 'MEN'] as const).map((sex) => (
        <View key={sex} style={[styles.columns, sex === 'MEN' && styles.men]}>
          <HeadingBox {...box} lines={[i18n.t(sex)]} height={160} style={styles.sex} />
          {(['body', 'bones'] as const).map((column) => (
            <View key={column} style={styles.masses}>
              {boneMasses[sex].map(({ [column]: [kg, lb] }) => (
                <View key={kg}>
                  <Text style={styles.kg}>{kg}</Text>
                  <Text style={styles.lb}>{lb}</Text>
                </View>
              ))}
            </View>
          ))}
        </View>
      ))}
    </>
  );
}

export const InfoWater = () => <Explanation entries={i18n.t('tarvelBodyWaterInfo').slice(0, 7)} />;

/**
 * There is one row for all ages, so `RangeTable` drops the age column and sets the values in bold.
 */
export const InfoWater2 = (props: InfoPageProps) => (
  <>
    <InfoText header>{i18n.t('tarvelBodyWaterInfo')[7]}</InfoText>
    <Image source={scaleImages.infos.water} contentFit="contain" style={styles.water} />
    <RangeTable {...props} rows={waterRanges} />
  </>
);

/**
 * Kilograms and pounds share one line height. As both columns of a sex hold the same number of
 * pairs, each bone mass stays level with its body weight.
 */
const mass = { lineHeight: mixin.line(13, 17), textAlign: 'center' } as const;

const styles = StyleSheet.create({
  columns: { flexDirection: 'row', gap: 3 },
  column: { flex: 1 },
  below: { marginTop: 30 },
  range: { fontSize: mixin.fontSize(18) },
  fat: { alignSelf: 'flex-end', width: '60%', height: 260 },
  muscle: { width: '100%', height: 360 },
  water: { width: '100%', height: 320 },
  sex: { width: '28%' },
  men: { marginTop: 8 },
  masses: { flex: 1, justifyContent: 'space-around' },
  kg: { ...mixin.boldFont(13, scaleColors.text), ...mass },
  lb: { ...mixin.boldFont(13, themes.color.gray), ...mass },
});
