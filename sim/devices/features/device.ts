import { DeviceType } from '@/app/config/DeviceType';
import { TargetType } from '@/app/config/TargetType';
import { switches, takes, tells, type Features } from './Features';

type Basics =
  | `${'Battery' | 'RequestSync' | 'Target' | 'DeviceInfo' | 'Reset' | 'Fota'}ProtocolModule`
  | `${'WatchFace' | 'CustomWatchFace' | 'OpenBox' | 'Bind'}ProtocolModule`;

const { STEP, CALORIE, DISTANCE, DURATION, SLEEP } = TargetType;

/** The watch makes room for a fifth face by dropping the oldest. */
const ROOM_FOR_FACES = 4;

export const device: Features<Basics> = {
  BatteryProtocolModule: {
    getBattery: tells('battery'),
    enableEvent: switches('BatteryEvent'),
  },
  RequestSyncProtocolModule: { enableEvent: switches('RequestSyncEvent') },
  TargetProtocolModule: {
    getTarget: tells('goals'),
    setTarget: ({ memory }, step, calorie, distance, duration, sleep) => {
      memory.goals = { step, calorie, distance, duration, sleep };
    },
    getSupportedTarget: ({ model }) =>
      model.histories === 'hour totals'
        ? [STEP, DISTANCE, SLEEP]
        : [STEP, CALORIE, DISTANCE, DURATION, SLEEP],
    enableEvent: switches('TargetEvent'),
  },
  DeviceInfoProtocolModule: {
    getDeviceInfo: ({ type, unit, mac, model }) => ({
      // Earbuds go by their address.
      deviceId: type === DeviceType.Oryne ? mac : unit.serial,
      serialNumber: unit.serial,
      macAddress: mac,
      model: model.name,
    }),
  },
  ResetProtocolModule: { reset: (watch) => watch.reset() },
  FotaProtocolModule: {
    getFirmwareVersion: tells('firmware'),
    fota: (watch, _filePath, infoJson) => {
      void watch.install(infoJson);
    },
    getDeviceCode: ({ unit }) => unit.code ?? 15,
  },
  WatchFaceProtocolModule: {
    getWatchFace: tells('watchFace'),
    setWatchFace: takes('watchFace'),
    enableEvent: switches('WatchFaceEvent'),
  },
  CustomWatchFaceProtocolModule: {
    setCustomWatchFace: ({ memory }, bmpPath) => {
      memory.ownFaces = [...memory.ownFaces, bmpPath].slice(-ROOM_FOR_FACES);
    },
    addCustomWatchFace: ({ memory }, _pngPath, _thumbnailPath, _widgets, id) => {
      memory.ownFaces = [...memory.ownFaces, id].slice(-ROOM_FOR_FACES);
    },
    deleteCustomWatchFace: ({ memory }, path) => {
      memory.ownFaces = memory.ownFaces.filter((face) => face !== path);
    },
    deleteCustomWatchFaceByIndex: ({ memory }, position) => {
      if (!(position in memory.ownFaces)) throw new Error(`The watch has no face ${position}`);
      memory.ownFaces = memory.ownFaces.toSpliced(position, 1);
    },
    deleteAllCustomWatchFace: ({ memory }) => {
      memory.ownFaces = [];
    },
    getCurrentList: ({ memory }) => memory.ownFaces.filter((face) => typeof face === 'number'),
    getFrameSize: () => ({ width: 390, height: 390 }),
    getSupportedWidget: () => [],
  },
  OpenBoxProtocolModule: {
    isBoxOpened: tells('boxOpened'),
    setBoxOpen: ({ memory }) => {
      memory.boxOpened = true;
    },
  },
  BindProtocolModule: { startQRBind: () => {}, endBind: () => {} },
};
