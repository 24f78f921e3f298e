/*
 * Shows the first event of the phone's calendar and writes changes back through the calendar
 * module. Both the title field and the button hand setCalendar a whole new list, so the later
 * events keep their order.
 */
import type { CalendarInfo } from '@/app/db/CalendarUtils';
import type { PanelControl } from '../../PanelControl';

type Calendar = {
  getCalendar: () => CalendarInfo[];
  setCalendar: (events: CalendarInfo[]) => void;
};

/** The calendar of the phone, whose next events go to the watch. */
export const control: PanelControl = {
  title: 'Calendar',
  group: 'Phone',
  place: 46,
  Control: ({ phone }) => {
    const calendar = phone.module<Calendar>('CalendarUtilsModule');
    // The list isn't sorted here, so its first entry counts as the next event. With three events,
    // others holds two and the label says "of 3".
    const [next, ...others] = calendar.getCalendar();
    if (!next) return <p>Nothing is planned.</p>;
    return (
      <>
        <label>
          Next event, of {others.length + 1}
          <input
            value={next.title}
            onChange={({ target }) =>
              calendar.setCalendar([{ ...next, title: target.value }, ...others])
            }
          />
        </label>
        <button type="button" onClick={() => calendar.setCalendar(others)}>
          Cancel that event
        </button>
      </>
    );
  },
};
