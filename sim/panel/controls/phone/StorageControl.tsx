import type { PanelControl } from '../../PanelControl';

const DATABASE = 'rivanta.db';

/** What can happen to the storage of a phone. The app finds out when it starts. */
export const control: PanelControl = {
  title: 'Storage',
  group: 'Phone',
  place: 45,
  Control: ({ phone, startAgain }) => (
    <>
      <label>
        Storage is full
        <input
          type="checkbox"
          checked={phone.disk.isFull}
          onChange={({ target }) => {
            phone.disk.isFull = target.checked;
            startAgain();
          }}
        />
      </label>
      <button
        type="button"
        onClick={() => {
          phone.disk.damaged.add(DATABASE);
          startAgain();
        }}
      >
        Damage the app&apos;s database
      </button>
    </>
  ),
};
