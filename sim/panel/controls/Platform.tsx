import type { PanelControl } from '../PanelControl';

export const control: PanelControl = {
  title: 'Phone',
  place: 10,
  Control: ({ phone, startAgain }) => (
    <>
      <label>
        Platform
        <select
          value={phone.state.os}
          onChange={({ target }) => {
            phone.set({ os: target.value === 'ios' ? 'ios' : 'android' });
            startAgain();
          }}
        >
          <option value="android">Android</option>
          <option value="ios">iOS</option>
        </select>
      </label>
      <button type="button" onClick={startAgain}>
        Start the app again
      </button>
    </>
  ),
};
