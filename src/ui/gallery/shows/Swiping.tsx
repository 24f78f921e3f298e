/*
 * Shows the pager and the rows that can be swiped away. In both demos the state lives here and the
 * widget only reports: the pager a new index, a row its deletion.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { Touchable } from '../../basics/Touchable';
import { RegularText } from '../../charts/textFaces';
import { Pager } from '../../swiping/Pager';
import { SwipeRow } from '../../swiping/SwipeRow';
import { Sample } from '../Sample';
import type { Show } from '../Show';

const tints = ['#e3f2ee', '#fdf1dc', '#e6ecf8'];

/**
 * The pager counts from 0, which fits the index into `tints`, so the text adds 1: page 0 reads
 * "Page 1".
 */
function Pages() {
  const [index, setIndex] = useState(0);
  return (
    <View style={{ height: 180 }}>
      <Pager
        count={tints.length}
        index={index}
        onChange={setIndex}
        renderPage={(page) => (
          <View style={{ flex: 1, justifyContent: 'center', backgroundColor: tints[page] }}>
            <RegularText style={{ textAlign: 'center' }}>Page {page + 1}</RegularText>
          </View>
        )}
      />
    </View>
  );
}

/**
 * The day is the row's key as well as what the filter removes, so the days must differ. `pressed`
 * is kept apart from the list and still names a day after its row is gone.
 */
function Rows() {
  const [days, setDays] = useState(['Monday', 'Tuesday', 'Wednesday']);
  const [pressed, setPressed] = useState('Nothing');
  return (
    <>
      {days.map((day) => (
        <SwipeRow key={day} onDelete={() => setDays(days.filter((other) => other !== day))}>
          <Touchable style={{ padding: 20 }} onPress={() => setPressed(day)}>
            <RegularText>{day}</RegularText>
          </Touchable>
        </SwipeRow>
      ))}
      <RegularText>{pressed} was pressed</RegularText>
    </>
  );
}

export const show: Show = {
  title: 'Swiping',
  Page: () => (
    <>
      <Sample title="Pager">
        <Pages />
      </Sample>
      <Sample title="Rows that are swiped aside">
        <Rows />
      </Sample>
    </>
  ),
};
