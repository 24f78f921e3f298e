/*
 * Draws the forecast in the memory of the device in hand as a table with a row for each day,
 * putting the weather type into words with the helper of the watch face.
 */
import type { PanelControl } from '../../PanelControl';
import { inWords } from '../../parts/WatchFace';

/** The forecast that the watch was sent last. */
export const control: PanelControl = {
  title: 'Weather on the watch',
  group: 'Watch',
  place: 61,
  Control: ({ phone }) => {
    const { days, city } = phone.devices.inHand.memory.weather;
    if (days.length === 0) return <p>None yet</p>;
    // Temperatures are printed as held, without conversion; the flag just picks the letter. A city
    // of spaces trims to nothing and gets the fallback caption.
    return (
      <table className="road">
        <caption>{city.trim() || 'A place without a name'}</caption>
        <tbody>
          {days.map(({ date, minTemp, maxTemp, isDegreeOrFahrenheit, weatherType }) => (
            <tr key={date}>
              <th>{date}</th>
              <td>{inWords(weatherType)}</td>
              <td>
                {minTemp} to {maxTemp} °{isDegreeOrFahrenheit ? 'C' : 'F'}
              </td>
            </tr>
          ))}
        </tbody>
      </table>
    );
  },
};
