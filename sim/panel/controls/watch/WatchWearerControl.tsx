/*
 * Lets the panel's user act as the wearer: walk, press buttons on the watch and finish workouts.
 * Each action calls a method of the device in hand directly. Actions that need the phone are
 * disabled while the device has no link, whereas walking and workouts stay possible.
 */
import { DeviceType } from '@/app/config/DeviceType';
import { SportEventType } from '@/app/config/workouts';
import type { PanelControl } from '../../PanelControl';
import { Choice } from '../../parts/Choice';
import { KeepWalking } from '../../parts/KeepWalking';

/**
 * Object keys are strings, so a chosen workout comes back as text and goes through Number before
 * workOut gets it.
 */
const workouts = {
  [SportEventType.Walking]: 'a walk',
  [SportEventType.IndoorRunning]: 'a run on the treadmill',
  [SportEventType.OutdoorRunning]: 'a run',
  [SportEventType.Swimming]: 'a swim',
  [SportEventType.OpenWaterSwimming]: 'a swim in the lake',
  [SportEventType.Cycling]: 'a ride',
  [SportEventType.Climbing]: 'a climb',
  [SportEventType.CrossCountryRunning]: 'a trail run',
};

/** What the wearer does. */
export const control: PanelControl = {
  title: 'On the watch',
  group: 'Watch',
  place: 14,
  Control: ({ phone }) => {
    const device = phone.devices.inHand;
    // Earbuds leave here, before any control that calls walk or workOut is drawn.
    if (device.type === DeviceType.Oryne) return <p>The device in hand is no watch</p>;
    const isAlone = !device.isLinked;
    // The workout choice has a fixed empty value, so it falls back to "End one now" after each
    // pick. That lets the same workout be picked twice in a row, which a select that kept its
    // value wouldn't report as a change.
    return (
      <>
        <button type="button" onClick={() => device.walk(100)}>
          Walk 100 steps
        </button>
        <button type="button" disabled={isAlone} onClick={() => device.pressShutter()}>
          Press the shutter
        </button>
        <button type="button" disabled={isAlone} onClick={() => device.findPhone(true)}>
          Find my phone
        </button>
        <button type="button" disabled={isAlone} onClick={() => device.findPhone(false)}>
          Phone found
        </button>
        <button type="button" disabled={isAlone} onClick={() => device.requestSync()}>
          Ask for a sync
        </button>
        <KeepWalking device={device} />
        <Choice
          label="Workout"
          value=""
          options={{ '': 'End one now', ...workouts }}
          onChange={(type) => device.workOut(Number(type))}
        />
      </>
    );
  },
};
