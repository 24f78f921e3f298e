import { DeviceType } from '@/app/config/DeviceType';
import type { Device } from '../../../devices/Device';
import type { PanelControl } from '../../PanelControl';
import { Choice } from '../../parts/Choice';
import { Earbuds } from '../../parts/Earbuds';
import { WatchFace } from '../../parts/WatchFace';

function stateOf(device: Device): string {
  if (device.isLinked) return 'linked';
  return device.manners.inRange ? 'in range' : 'away';
}

const answers = { Accept: 'accept', Refuse: 'refuse', Ignore: 'ignore' } as const;

function Question({ device }: { device: Device }) {
  return (
    <div className="watchQuestion" role="alertdialog" aria-label="Link with this phone?">
      {device.name}: link with this phone?
      <br />
      {Object.entries(answers).map(([label, answer]) => (
        <button key={answer} type="button" onClick={() => device.answerConfirm(answer)}>
          {label}
        </button>
      ))}
    </div>
  );
}

/** The watch or the earbuds as they look now, under what any of them asks. */
export const control: PanelControl = {
  title: 'In hand',
  group: 'At hand',
  place: 20,
  Control: ({ phone }) => {
    const { all, inHand: device } = phone.devices;
    const asking = all.find(({ asks }) => asks);
    return (
      <>
        <Choice
          label="Device in hand"
          value={device.name}
          options={Object.fromEntries(
            all.map((each) => [each.name, `${each.name}, ${stateOf(each)}`]),
          )}
          onChange={(name) => phone.devices.pickUp(name)}
        />
        {asking && <Question device={asking} />}
        {device.type === DeviceType.Oryne ? (
          <Earbuds phone={phone} />
        ) : (
          <WatchFace device={device} />
        )}
      </>
    );
  },
};
