import type { Call } from '../../../devices/Manners';
import type { PanelControl } from '../../PanelControl';

const SHOWN = 12;

/** In a few words: records by their members, lists of records by their length. */
function text(value: unknown): string {
  if (Array.isArray(value))
    return value.some((each) => each instanceof Object)
      ? `${value.length} listed`
      : value.join(' ');
  if (value instanceof Object)
    return Object.entries(value)
      .map(([name, member]) => `${name} ${text(member)}`)
      .join(', ');
  return String(value);
}

const timeOf = ({ at }: Call) => new Date(at).toLocaleTimeString('en-GB');

/** What the app sent to the watch, the latest first. */
export const control: PanelControl = {
  title: 'Arrived at the watch',
  group: 'Watch',
  place: 16,
  Control: ({ phone }) => {
    const sent = phone.devices.inHand.calls.filter(({ operation }) => !/^(get|is)/.test(operation));
    if (sent.length === 0) return <p>Nothing yet</p>;
    return (
      <ul className="arrivals">
        {sent
          .slice(-SHOWN)
          .reverse()
          .map((call, position) => (
            <li key={position}>
              <time>{timeOf(call)}</time> <b>{call.operation}</b> {call.args.map(text).join(', ')}
            </li>
          ))}
      </ul>
    );
  },
};
