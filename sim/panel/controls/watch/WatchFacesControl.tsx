/*
 * Sets how the next face transfers end, and shows how many faces of its own the watch has. The
 * manner goes to the device through behave; the count and the transfer under way are read from its
 * faces.
 */
import type { PanelControl } from '../../PanelControl';
import { Choice } from '../../parts/Choice';

/** The faces that the watch was sent, and how the next one fares. */
export const control: PanelControl = {
  title: 'Own faces',
  group: 'Watch',
  place: 63,
  Control: ({ phone }) => {
    const device = phone.devices.inHand;
    // The note on a transfer under way appears only while isReceiving is true; the count leaves
    // that face to the note.
    const { all, isReceiving } = device.faces;
    return (
      <>
        <Choice
          label="Face transfers"
          value={device.manners.faceTransfers}
          options={{
            succeed: 'Take three seconds',
            slow: 'Take a minute',
            fail: 'Fail',
            'lose the link': 'Lose the link',
          }}
          onChange={(faceTransfers) => device.behave({ faceTransfers })}
        />
        <p>
          Own faces on the watch: {all.length}
          {isReceiving && ', and one on its way'}
        </p>
      </>
    );
  },
};
