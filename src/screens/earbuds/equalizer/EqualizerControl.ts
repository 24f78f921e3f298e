import { ORYNE } from '@/app/config/productIds';
import { equalizerAction } from '@/app/store/equalizerAction';
import { stateStore } from '@/app/store/stateStore';
import type { Equalizer } from '@/app/store/types/local';
import { iWearableDevice } from '@/device/accessors';
import {
  setCustomEqualizerBandLevels,
  setPresetAndGetBandLevel,
  switchOnAndOffEqualizer,
} from '@/device/protocols/equalizer/actions';
import { EqualizerPresets } from './EqualizerPresets';

type Levels = readonly number[];

export interface EqualizerView {
  /** Five, from 0 to 1. */
  levels: Levels;
  isOn: boolean;
  isPreset: boolean;
  /** The slot that is shown as chosen. */
  index: number;
  /** Where the carousel stands; that slot is chosen once it stays there. */
  aim: number;
}

const FLAT = [0.5, 0.5, 0.5, 0.5, 0.5];
const REST = 500;
const LONGEST_NAME = 10;

const stored = () => stateStore.getState().local.equalizer;
const store = (fields: Partial<Equalizer>) => stateStore.dispatch(equalizerAction(fields));
const hasEarbuds = () => iWearableDevice.deviceType === ORYNE;
const whole = (levels: Levels = []) => (levels.length >= FLAT.length ? levels : undefined);
const savedLevels = (index: number) => whole(stored().customProfiles[index]?.values);
const slot = (isPreset: boolean, index: number) => ({ isPreset, index, aim: index });

function storedSlot() {
  const { isPreset, storedSelectedItemIndex: index } = stored();
  return isPreset || savedLevels(index) ? slot(isPreset, index) : slot(true, 0);
}

/** What the equaliser shows, what the phone plays and what is kept for the next song, held together. */
export class EqualizerControl {
  private view: EqualizerView = {
    ...storedSlot(),
    levels: whole(stored().bandLevel) ?? EqualizerPresets[0].levels,
    isOn: hasEarbuds(),
  };

  private readonly watchers = new Set<() => void>();
  private rest: ReturnType<typeof setTimeout> | undefined;
  /** Counts the changes of the sound: the phone's answer to an earlier one is not shown. */
  private turn = 0;

  readonly watch = (watcher: () => void): (() => void) => {
    this.watchers.add(watcher);
    return () => this.watchers.delete(watcher);
  };

  readonly shown = (): EqualizerView => this.view;

  /** The earbuds are there, or have gone. */
  followLink(isLinked: boolean): void {
    if (isLinked) this.switchTo(true);
    else if (this.view.isOn) this.showOff();
  }

  /** The phone has told the levels of a preset, as it does for each new song. */
  followLevels(levels: Levels): void {
    if (this.view.isOn && whole(levels)) this.show({ levels });
  }

  close(): void {
    clearTimeout(this.rest);
  }

  readonly toggle = (): void => {
    if (hasEarbuds()) this.switchTo(!this.view.isOn);
  };

  /** The person has moved the carousel to a slot. */
  readonly scrollTo = (aim: number): void => {
    this.close();
    this.show({ aim });
    this.rest = setTimeout(() => this.settle(), REST);
  };

  readonly showMode = (isPreset: boolean): void => {
    if (!this.view.isOn || isPreset === this.view.isPreset) return;
    if (isPreset) this.choosePreset(0);
    else this.chooseCustom(0, this.view.levels);
  };

  /** A finger takes a knob; answers the band's level. */
  readonly grab = (band: number): number => {
    this.hurry();
    return this.view.levels[band] ?? 0.5;
  };

  /** A preset is changed in the first free slot; false when there is none. */
  readonly drag = (band: number, to: number): boolean => {
    const { isOn, isPreset, index } = this.view;
    if (!isOn) return true;
    const place = isPreset
      ? stored().customProfiles.findIndex(({ values }) => values.length === 0)
      : index;
    if (place < 0) return false;
    const level = Math.min(Math.max(to, 0), 1);
    this.play(
      place,
      this.view.levels.map((old, at) => (at === band ? level : old)),
    );
    return true;
  };

  /**
   * Answers how to save what is shown now, which is false for a name that is too long. The earbuds may go while a name
   * is typed, and the curve with them.
   */
  keeper(): (name: string) => boolean {
    this.hurry();
    const { index, levels } = this.view;
    return (name) => {
      if (name.length > LONGEST_NAME) return false;
      const profile = { name, values: [...levels] };
      store({
        isPreset: false,
        storedSelectedItemIndex: index,
        customProfiles: stored().customProfiles.map((old, at) => (at === index ? profile : old)),
        bandLevel: [...levels],
      });
      if (this.view.isOn) this.play(index, levels);
      return true;
    };
  }

  private hurry(): void {
    if (this.view.aim !== this.view.index) this.settle();
  }

  private switchTo(isOn: boolean): void {
    void switchOnAndOffEqualizer(isOn);
    if (!isOn) return this.showOff();
    this.show({ isOn });
    const { isPreset, index } = storedSlot();
    if (isPreset) void this.playPreset(index);
    else this.chooseCustom(index, FLAT);
  }

  private showOff(): void {
    this.change({ isOn: false, levels: FLAT, aim: this.view.index });
  }

  private settle(): void {
    const { isOn, isPreset, index, aim } = this.view;
    const { equalizer, isOryneConnected } = stateStore.getState().local;
    if (!isOn || !equalizer.isTurnedOn || !isOryneConnected) this.show({ aim: index });
    else if (isPreset) this.choosePreset(aim);
    else this.chooseCustom(aim, FLAT);
  }

  private choosePreset(index: number): void {
    store({ isPreset: true, storedSelectedItemIndex: index });
    void this.playPreset(index);
  }

  private async playPreset(index: number): Promise<void> {
    this.change(slot(true, index));
    const { turn } = this;
    await setPresetAndGetBandLevel(index);
    if (turn === this.turn)
      this.show({ levels: whole(stored().bandLevel) ?? EqualizerPresets[index]?.levels ?? FLAT });
  }

  private chooseCustom(index: number, whenEmpty: Levels): void {
    const saved = savedLevels(index);
    if (saved) store({ isPreset: false, storedSelectedItemIndex: index });
    this.play(index, saved ?? whenEmpty);
  }

  private play(index: number, levels: Levels): void {
    this.change({ ...slot(false, index), levels });
    void setCustomEqualizerBandLevels([...levels]);
  }

  /** Takes the place of whatever was under way. */
  private change(change: Partial<EqualizerView>): void {
    this.close();
    this.turn += 1;
    this.show(change);
  }

  private show(change: Partial<EqualizerView>): void {
    this.view = { ...this.view, ...change };
    for (const watcher of [...this.watchers]) watcher();
  }
}
