/*
 * Checks the width of a day in the grid with Yoga, React Native's layout engine, because the
 * test's DOM does no layout of its own.
 */
import { render, screen } from '@testing-library/react';
import { expect, test } from 'vitest';
import Yoga, { Direction, FlexDirection, Wrap } from 'yoga-layout';
import { MonthGrid } from './MonthGrid';

test('a week stands on one line, however wide the phone is', () => {
  render(
    <MonthGrid
      year={2026}
      month={0}
      marked={[]}
      today="2026-01-31"
      color="red"
      onPress={() => {}}
    />,
  );
  // Taken from the rendered cell, so the test follows the grid's real style.
  const { width } = getComputedStyle(screen.getByText('31').parentElement!);
  const line = Yoga.Node.create();
  line.setFlexDirection(FlexDirection.Row);
  line.setFlexWrap(Wrap.Wrap);
  const days = Array.from({ length: 7 }, (_, at) => {
    const day = Yoga.Node.create();
    day.setWidth(width as `${number}%`);
    day.setHeight(10);
    line.insertChild(day, at);
    return day;
  });
  // Quarter steps from 280 to 410 catch roundings that whole widths would miss.
  for (let room = 280; room <= 410; room += 0.25) {
    line.calculateLayout(room, undefined, Direction.LTR);
    // A top of 0 means the seventh day hasn't wrapped; the room is in the pair so that a failure
    // names the width.
    expect([room, days.at(-1)?.getComputedTop()]).toEqual([room, 0]);
  }
});
