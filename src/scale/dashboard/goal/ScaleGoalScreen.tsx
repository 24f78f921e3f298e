/*
 * Shows how far the weight has come from its start towards the goal: a gauge in the middle with
 * the newest weigh-in, and four small circles with the start, the goal, the weekly change and what
 * is left. The figures come from `useProgress` in the person's weight unit, the goal from the
 * store. Sizes follow from the measured area, so they settle after the first layout. The button
 * below leads to the screen where the goal is edited.
 */
import dayjs from 'dayjs';
import { Image } from 'expo-image';
import type { PropsWithChildren } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import type { Picture } from '@/app/config/pictures/picture';
import { navigateAction } from '@/app/navigation/navigationActions';
import type { AppDispatch, RootState } from '@/app/store/types/RootState';
import { i18n } from '@/i18n/i18n';
import { languageTag } from '@/i18n/languages';
import { GradientView, mixin, screenStyles, themes, Touchable } from '@/ui';
import { fittingSize, textWidth } from '@/ui/theme/fittingSize';
import { apart, cut, figure, NONE, signed, weightWord } from '../figures';
import { Person } from '../parts/Person';
import { scaleColors } from '../scaleColors';
import { ScaleHeaderBar } from '../parts/ScaleHeaderBar';
import { scaleImages } from '../scaleImages';
import { ScaleCard, ScalePage } from '../parts/ScalePage';
import { ScaleProgressCircle } from '../parts/ScaleProgressCircle';
import { ScaleTitlePill } from '../parts/ScaleTitlePill';
import { useSize } from '../parts/useSize';
import { useUnits } from '../useUnits';
import { ValueLabel } from '../ValueLabel';
import { gaugeRate, goalIn } from '../weights';
import { useProgress } from './useProgress';

const { zoom, fontSize } = mixin;
const pictures = scaleImages.goalWeight;
/**
 * Used twice: as the height of a caption, room for two lines of zoom(15), and as the space that
 * the gauge leaves free below itself, so that it is centred over the circles without their
 * captions.
 */
const CAPTION_HEIGHT = zoom(34);

/** A day in the order of the language; English has a pattern of ours. */
function dayInWords(datetime: string, english: string, more: Intl.DateTimeFormatOptions): string {
  const date = dayjs(datetime);
  if (i18n.locale === 'en') return date.format(english);
  // `more` is spread last and can replace the month's form. The calendar is fixed because some
  // locales default to another one, such as the Buddhist calendar for Thai, and would show a
  // different year.
  const asked = { calendar: 'gregory', day: 'numeric', month: 'short', ...more } as const;
  return new Intl.DateTimeFormat(languageTag(i18n.locale), asked).format(date.toDate());
}

/** The most letters, in parts of the type size, that can be read in the small circle. */
const ROOM_FOR_WORDS = 8;

/**
 * Writes the month as a word where that fits the circle and as a number where it doesn't. In
 * English both attempts give the same text, since its pattern ignores the options.
 */
function startDate(datetime: string): string {
  const written = (month: 'short' | 'numeric') =>
    dayInWords(datetime, 'MMM DD YYYY', { month, year: 'numeric' });
  const inWords = written('short');
  // The measure is relative to the type size: a text of width 9 is over the limit of 8 and gets
  // the numeric month, one of width 7 keeps its word.
  return textWidth(inWords) > ROOM_FOR_WORDS ? written('numeric') : inWords;
}

const newestDate = (datetime: string) => dayInWords(datetime, 'ddd, MMM DD', { weekday: 'short' });

interface GoalCircleProps {
  picture: Picture;
  size: number;
  caption?: string;
}

/**
 * The picture comes first and fills the circle, so the children are painted over it. Without a
 * caption no room is kept for one, and the view is just as high as the circle.
 */
const GoalCircle = ({ picture, size, caption, children }: PropsWithChildren<GoalCircleProps>) => (
  <View style={{ width: size }}>
    <View style={[styles.middle, { height: size }]}>
      <Image source={picture} style={StyleSheet.absoluteFill} />
      {children}
    </View>
    {!!caption && (
      <Text numberOfLines={2} style={styles.caption}>
        {caption}
      </Text>
    )}
  </View>
);

/** The way from the start weight to the goal. */
export function ScaleGoalScreen() {
  const dispatch = useDispatch<AppDispatch>();
  const { weight: weightUnit } = useUnits();
  const goal = useSelector(({ local, iot }: RootState) =>
    goalIn(local.unit, iot.tarvel.extraProfile),
  );
  // The empty default keeps the destructuring from throwing while there are no trends. `initial`
  // and `trend` are then undefined, which the figures below show as "--" and the gauge as a rate
  // of 0.
  const { trends: { initial, trend } = {}, weighIn, isReading } = useProgress(weightUnit);
  const { width, height, onLayout } = useSize();

  const unit = weightWord(weightUnit);
  const size = width / 3;
  const between = height - 2 * size;
  // The gauge takes the height between the two rows of circles, or nine tenths of the width where
  // that height exceeds the width. An area of 360 by 600 has circles of 120, leaves 360 between
  // them and gives a radius of about 164; at 360 by 700 it is 324 / 2.2, about 147. Dividing by
  // 2.2 instead of 2 leaves a margin around the ring.
  const radius = (between > width ? 0.9 * width : between) / 2.2;
  // On a low screen the gauge has less room than its texts want. Before the layout it has none, and Android takes no text
  // of size 0.
  const fit = radius > 0 ? Math.min(1, radius / zoom(70)) : 1;
  // The marks above the start weight and the goal grow with the area, a tenth of its width each
  // way.
  const mark = { width: width / 10, height: width / 10 };
  const newest = weighIn ? newestDate(weighIn.datetime) : NONE;
  const started = initial ? startDate(initial.datetime) : NONE;
  // It stands low in its circle, where that is narrow.
  const startedSize = fittingSize(started, fontSize(12), 0.6 * size);
  // Draws the number in each of the four small circles in one size and unit. Callers prepare it:
  // `signed` turns 1.5 into "+1.5" and leaves -0.4 as it is, and a goal of 0 is passed as "--".
  const value = (shown: number | string) => (
    <ValueLabel value={shown} unit={unit} textSize={fontSize(27)} />
  );

  return (
    <ScalePage>
      <ScaleHeaderBar isReading={isReading} />
      <ScaleCard>
        <ScaleTitlePill title={i18n.t('WEIGHT_PROGRESS')} />
        <View testID="progress" style={styles.area} onLayout={onLayout}>
          <View style={styles.gauge}>
            <ScaleProgressCircle
              progressCircle
              imageUri={scaleImages.circleBackground}
              rate={gaugeRate(trend?.progress ?? 0)}
              radius={radius}
              strokeWidth={Math.ceil((height * 0.2) / 7)}
              insideComponents={
                <>
                  <Person avatarSize={fit * zoom(35)} nameSize={fit * zoom(20)} nameless="" />
                  <ValueLabel
                    value={cut(weighIn?.weight)}
                    unit={unit}
                    textSize={fit * fontSize(35)}
                  />
                  <Text
                    style={[styles.newestDate, { fontSize: fit * fontSize(13) }, apart(newest)]}
                  >
                    {newest}
                  </Text>
                </>
              }
            />
          </View>
          <View style={styles.pair}>
            <GoalCircle picture={pictures.red} size={size}>
              <Image source={pictures.checkered} style={mark} />
              {value(figure(initial?.weight))}
              <Text style={[styles.startDate, { fontSize: startedSize }, apart(started)]}>
                {started}
              </Text>
            </GoalCircle>
            <GoalCircle picture={pictures.goal} size={size}>
              <Image source={scaleImages.tabBarGoal} style={mark} />
              {value(goal || NONE)}
            </GoalCircle>
          </View>
          <View style={styles.pair}>
            <GoalCircle
              picture={pictures.avgLoss}
              size={size}
              caption={i18n.t('avgWeeklyLossGain')}
            >
              {value(signed(trend?.week))}
            </GoalCircle>
            <GoalCircle picture={pictures.left} size={size} caption={i18n.t('scaleHomeleft')}>
              {value(signed(trend?.left))}
            </GoalCircle>
          </View>
        </View>
      </ScaleCard>
      <Touchable style={styles.button} onPress={() => dispatch(navigateAction('EditGoal'))}>
        <GradientView
          colors={[scaleColors.teal, scaleColors.mint]}
          end={[1, 0]}
          style={styles.buttonGround}
        >
          <Text style={styles.buttonTitle}>{i18n.t('EDIT_GOAL')}</Text>
        </GradientView>
      </Touchable>
    </ScalePage>
  );
}

/**
 * The literal types kept by `as const` let this be spread into other styles as well as stand as a
 * style of its own.
 */
const middle = { alignItems: 'center', justifyContent: 'center' } as const;

/**
 * The gauge lies absolutely behind the two pairs, which `space-between` pushes to the top and
 * bottom of the area; being out of the flow, it takes no height from them. The button's radius is
 * half its height, which makes its ends round.
 */
const styles = StyleSheet.create({
  middle,
  area: { flex: 1, justifyContent: 'space-between', margin: zoom(6), marginBottom: 0 },
  gauge: { ...StyleSheet.absoluteFill, ...middle, bottom: CAPTION_HEIGHT },
  pair: { flexDirection: 'row', justifyContent: 'space-between' },
  caption: {
    ...mixin.regularFont(12, scaleColors.text),
    lineHeight: zoom(15),
    height: CAPTION_HEIGHT,
    textAlign: 'center',
  },
  startDate: {
    ...mixin.regularFont(12, scaleColors.text),
    lineHeight: mixin.line(12, 15),
    marginTop: -zoom(3),
    marginBottom: zoom(12),
  },
  newestDate: { ...mixin.regularFont(13, scaleColors.caption), lineHeight: mixin.line(13, 16) },
  button: { alignSelf: 'center', width: 0.55 * screenStyles.width, marginBottom: zoom(8) },
  buttonGround: { ...middle, height: zoom(50), borderRadius: zoom(25), paddingHorizontal: 12 },
  buttonTitle: { ...mixin.boldFont(16, themes.color.white, 1), textAlign: 'center' },
});
