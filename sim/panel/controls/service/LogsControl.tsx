/*
 * Lists the app's log files from the phone's disk and shows one of them as text. It can also
 * switch logging on, which takes a new start of the app.
 */
import { useState } from 'react';
import type { PanelControl } from '../../PanelControl';

const text = (file: Uint8Array) => new TextDecoder().decode(file);

/** The log files that the app wrote, to read in place. */
export const control: PanelControl = {
  title: 'Log files',
  group: 'Logs',
  place: 90,
  Control: ({ phone: { disk }, startAgain }) => {
    const [open, setOpen] = useState('');
    // Other files of the disk stay out of the list by their names.
    const names = [...disk.files.keys()].filter((name) => name.startsWith('log_'));
    // A second click on the open file's name closes it, and a file that has left the disk shows
    // nothing.
    const file = disk.files.get(open);
    return (
      <>
        <button
          type="button"
          onClick={() => {
            // Both settings are written before startAgain, so that the app finds them when it
            // starts.
            disk.texts.set('logAppSwitch', 'on');
            disk.texts.set('AppConfig.isEnableFileLog', 'true');
            disk.changed();
            startAgain();
          }}
        >
          Switch the logs on
        </button>
        {names.map((name) => (
          <button key={name} type="button" onClick={() => setOpen(name === open ? '' : name)}>
            {name}
          </button>
        ))}
        {file && <pre tabIndex={0}>{text(file)}</pre>}
      </>
    );
  },
};
