/*
 * Draws one month of the history: a header that opens and closes it, and below that its workouts
 * or a note. Which month is open and what has loaded come in as props, so the row holds no state.
 * Pressing a workout puts its details into the store and goes to its page. heightOfMonth foretells
 * the height of all this for the list, so it has to follow every change of the layout.
 */
import dayjs from 'dayjs';
import { memo } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { navigateAction } from '@/app/navigation/navigationActions';
import { AppActions } from '@/app/store/actions/AppActions';
import type { ListedWorkout } from '@/app/store/types/activity';
import type { AppDispatch } from '@/app/store/types/RootState';
import type { MonthItem } from '@/app/utils/dates/carousels';
import { i18n, Icon, mixin, themes, Touchable } from '@/ui';
import { isSystemFace } from '@/ui/theme/faces';
import { detailsOf } from '../detailsOf';
import { modeOf } from '../modes';

const { zoom } = mixin;

/**
 * The height of a header, a workout and a note alike, and the unit of heightOfMonth. An open month
 * with 3 workouts is 4 rows high, an open one without workouts 2 because of its note, and a closed
 * one 1. Without a header, 3 workouts are 3 rows.
 */
export const ROW = zoom(45);

interface HistoryItemProps {
  period: MonthItem;
  /** Always open, and without a header. */
  spread: boolean;
  isOpen: boolean;
  /** Missing while they load, and when that has failed. */
  workouts?: readonly ListedWorkout[];
  hasFailed: boolean;
  /**
   * Gets the month back, so that one function can serve all rows. It has to stay the same function
   * between renders, or memo would spare none of them.
   */
  onToggle: (period: MonthItem) => void;
}

/** Its header, and when it is open its workouts or the note in their place. */
export const heightOfMonth = (
  spread: boolean,
  isOpen: boolean,
  workouts: readonly unknown[] = [],
) => ROW * ((spread ? 0 : 1) + (spread || isOpen ? Math.max(workouts.length, 1) : 0));

/** A month, and its workouts from the latest on. */
export const HistoryItem = memo(function HistoryItem({
  period,
  spread,
  isOpen,
  workouts,
  hasFailed,
  onToggle,
}: HistoryItemProps) {
  const ground = !spread && isOpen ? styles.open : styles.plain;
  // An empty list has loaded and holds no workouts; a missing one has either failed or is still on
  // its way. The note is only shown when there are no workouts to list.
  const note = workouts ? 'noWearNoData' : hasFailed ? 'outLineAlert' : 'loading';
  // Copied first, because reverse works in place and would turn round the array in the store.
  const content = workouts?.length ? (
    [...workouts]
      .reverse()
      .map((workout) => <WorkoutRow key={workout.id} workout={workout} ground={ground} />)
  ) : (
    <View style={[styles.row, ground]}>
      <Text style={styles.note}>{i18n.t(note)}</Text>
    </View>
  );
  // The month's number counts from 0 and picks its name from the translated list. A closed month
  // mounts its header alone.
  return (
    <View>
      {!spread && (
        <Touchable
          aria-expanded={isOpen}
          style={[styles.row, ground]}
          onPress={() => onToggle(period)}
        >
          <Icon name={isOpen ? 'arrowDropDown' : 'arrowDropRight'} size={zoom(14)} />
          <Text style={styles.month}>
            {`${i18n.t('monthLong')[period.value.month()]?.toUpperCase()} ${period.year}`}
          </Text>
        </Touchable>
      )}
      {(spread || isOpen) && content}
    </View>
  );
});

function WorkoutRow({ workout, ground }: { workout: ListedWorkout; ground: object }) {
  const dispatch = useDispatch<AppDispatch>();
  const { name, icon, colors } = modeOf(workout.mode);
  // The order matters: the page draws what sportDetails holds, so the record is replaced before
  // the page opens. The other way round it could first show the workout opened before.
  const open = () => {
    dispatch(AppActions.replaceCacheSportsDetails(detailsOf(workout)));
    dispatch(navigateAction('HistorySport'));
  };
  return (
    <Touchable style={[styles.row, ground]} onPress={open}>
      <Icon name={icon} size={zoom(27)} color={colors[1]} />
      <Text numberOfLines={1} style={styles.mode}>
        {name}
      </Text>
      <Text style={styles.start}>
        {dayjs(workout.startTime).format('ddd DD MMM YYYY - [at] HH:mm')}
      </Text>
    </Touchable>
  );
}

/**
 * A row may grow beyond ROW, but heightOfMonth counts on exactly that height. Texts and icons
 * therefore have to stay lower, and the mode is held to one line.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: zoom(6),
    minHeight: ROW,
    paddingHorizontal: zoom(4),
  },
  plain: {
    backgroundColor: themes.color.white,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: '#c8c8c9',
  },
  open: { backgroundColor: '#f2f2f2' },
  month: { ...mixin.mediumFont(15), lineHeight: zoom(20) },
  mode: { ...mixin.boldFont(17), width: '35%', lineHeight: zoom(22) },
  start: {
    // The system's face is wider than ours.
    ...mixin.lightFont(isSystemFace ? 14 : 15, undefined, -0.5),
    flex: 1,
    lineHeight: zoom(18),
    textAlign: 'right',
  },
  note: { ...mixin.lightFont(15), flex: 1, lineHeight: zoom(20), textAlign: 'center' },
});
