/*
 * Shows how the device in hand is set to misbehave and changes that. No state lives here: each
 * render reads the device's awaited mishap and its manners, and each choice goes back to the
 * device through its own methods.
 */
import type { Mishap } from '../../../devices/Manners';
import type { PanelControl } from '../../PanelControl';
import { Choice } from '../../parts/Choice';
import { Switch } from '../../parts/Switch';

/**
 * In milliseconds: 20 * 60_000 = 1,200,000. The button hands over this fixed lead, so a second
 * press passes the same value and doesn't add to it.
 */
const AHEAD = 20 * 60_000;

/**
 * The keys double as the option values handed to nextCall, and the Record type demands a label for
 * each Mishap.
 */
const mishaps: Record<Mishap, string> = {
  slow: 'Takes six seconds',
  fails: 'Fails',
  'fails once done': 'Fails once done',
  'never answers': 'Is never answered',
  'loses the link': 'Loses the link',
};

/** What goes wrong between the app and the watch. */
export const control: PanelControl = {
  title: 'Bad days of the watch',
  group: 'Watch',
  place: 62,
  Control: ({ phone }) => {
    const device = phone.devices.inHand;
    const { refusesEvery, transferCode, handsResult } = device.manners;
    // An empty option stands for no mishap, and `how || undefined` turns it back into undefined.
    // Selects work with strings, so handsResult goes out as text and returns through Number.
    return (
      <>
        <Choice
          label="Next call"
          value={device.awaits ?? ''}
          options={{ '': 'Is answered', ...mishaps }}
          onChange={(how) => device.nextCall(how || undefined)}
        />
        <Switch
          label="Refuses every fifth change"
          on={refusesEvery > 0}
          onChange={(on) => device.behave({ refusesEvery: on ? 5 : 0 })}
        />
        <Choice
          label="Firmware transfers"
          value={transferCode ? 'fail' : 'succeed'}
          options={{ succeed: 'Succeed', fail: 'Fail' }}
          onChange={(end) => device.behave({ transferCode: end === 'fail' ? 7 : 0 })}
        />
        <Choice
          label="Watch sets its hands by itself"
          value={`${handsResult}`}
          options={{ 0: 'Yes', 1: 'Gives up', 2: 'Go on by hand' }}
          onChange={(result) => device.behave({ handsResult: Number(result) })}
        />
        <button type="button" onClick={() => device.histories.repeat()}>
          Repeat the last delivery
        </button>
        <button type="button" onClick={() => device.histories.missEnd()}>
          Miss the end of the next night
        </button>
        <button type="button" onClick={() => device.change({ clockAhead: AHEAD })}>
          Set the watch 20 minutes ahead
        </button>
      </>
    );
  },
};
