import { IOT_DEVICES } from '@/app/config/categories';
import {
  ScaleEvent,
  ScaleMeasureStatus,
  ScaleStatusEvent,
  ScaleStatusEventType,
} from '@/app/config/scaleLink';
import { appEvents, type ServerRegistrationEvents } from '@/app/events/appEvents';
import type { AppDispatch, RootState } from '@/app/store/types/RootState';
import { convertWeightUnit } from '@/app/utils/units/systems';
import { watched } from '@/app/utils/watched';
import { updateSerialNumber } from '@/scale/services/client';
import type { FoundScale, ScaleReport } from '@/scale/services/link/contract';
import { findScales } from '@/scale/services/link/findScales';
import {
  codeOf,
  ScaleConfigEvent,
  SmartHomeScaleConfigProtocol,
  type ScaleCode,
} from '@/scale/services/link/protocols';
import { keysOf } from '@/scale/services/link/ScaleConnectTool';
import { SmartHome } from '@/scale/services/link/SmartHome';
import { makeCurrent } from '@/scale/services/state/currentScale';
import { acceptInvitationAction } from '@/scale/services/state/invitations';
import { readScales } from '@/scale/services/state/record';
import {
  getToDeletedUsersAction,
  isMasterHere,
  joinTarvelAction,
  pairTarvelAction,
  retrieveUserInfoForTarvelAction,
  updateUserIndexToServer,
  type Admission,
} from '@/scale/services/state/registration';
import { storedWifiPassword } from '@/scale/services/state/writers';
import { switchCategory } from '@/services/pairing/selectCategory';
import { errorType, failures, measuringTitles, titles, type Title } from './progress';

const WATCHDOG_MS = 90_000;

export type Outcome = 'done' | 'not set up' | errorType;

interface Shown {
  /** To choose from; empty while something is waited for. */
  scanDevices: FoundScale[];
  connectTitle: Title;
  operateTitle?: Title;
  isMeasuring: boolean;
}

/**
 * One visit of the registration page: the scan, the service's part, and the scale's. It ends once, by an outcome or by
 * being closed, and sends nothing after that. Only a scale that has registered the person becomes the current one.
 */
export class Registration {
  readonly shown = watched<Shown>({
    scanDevices: [],
    connectTitle: 'searchingScale',
    isMeasuring: false,
  });

  private isOpen = false;
  private readonly stops: (() => void)[] = [];
  private stopSearch = () => {};
  private scale: FoundScale | undefined;
  private admission: Admission | undefined;
  private slot = 0;
  private serialNumber = '';
  private hasLostWifi = false;
  /** The scale has done its part, and may hang up. */
  private isComplete = false;
  private serialUploads: Promise<unknown> = Promise.resolve();

  constructor(
    private readonly dispatch: AppDispatch,
    private readonly getState: () => RootState,
    private readonly onEnd: (outcome: Outcome) => void,
  ) {}

  /** Read anew at each step: the answer to an invitation may change the role on the way. */
  private get stored() {
    return this.getState().iot.tarvel;
  }

  open(): void {
    this.isOpen = true;
    const watchdog = setTimeout(
      () => this.end(this.hasLostWifi ? errorType.registerError : errorType.timeout),
      WATCHDOG_MS,
    );
    this.stopSearch = findScales((scanDevices) => {
      if (scanDevices.length > 0) this.show({ scanDevices });
    });
    this.stops.push(
      this.stopSearch,
      ScaleConfigEvent.addListener((report) => this.hearScale(report)).remove,
      appEvents.listen('ScaleServerRegistrationEvent', (step) => this.follow(step)),
      () => clearTimeout(watchdog),
    );
  }

  close(): void {
    if (!this.isOpen) return;
    this.isOpen = false;
    SmartHome.disconnect(true).catch(() => {});
    for (const stop of this.stops.splice(0)) stop();
  }

  confirm(scale: FoundScale): void {
    if (this.scale || !this.isOpen) return;
    this.scale = scale;
    this.stopSearch();
    this.show({ scanDevices: [], operateTitle: 'ScaleFound' });
    this.register(scale).catch(() => this.end(errorType.pairWithServerFailed));
  }

  private show(change: Partial<Shown>): void {
    this.shown.set({ ...this.shown.get(), ...change });
  }

  private end(outcome: Outcome): void {
    if (!this.isOpen) return;
    this.close();
    this.onEnd(outcome);
  }

  private async register(scale: FoundScale): Promise<void> {
    const admission = await this.admit(scale);
    if (!admission) return this.end(errorType.pairWithServerFailed);
    this.admission = admission;
    let toDeletedUsers: unknown[] | undefined = [];
    if (this.isOpen && !this.stored.wifiInfo.isModify) {
      this.show({ operateTitle: 'GetDeleteList' });
      toDeletedUsers = await this.dispatch(getToDeletedUsersAction(scale));
    }
    if (!this.isOpen || !toDeletedUsers) return;
    this.show({ operateTitle: 'GetReadyToConnect' });
    await this.connect(scale, admission, toDeletedUsers);
  }

  private async admit(scale: FoundScale): Promise<Admission | undefined> {
    const { userInfo, wifiInfo, deviceInfo } = this.stored;
    const isWanted = () => this.isOpen;
    if (isMasterHere(this.stored))
      return wifiInfo.isModify
        ? { scale: deviceInfo, scaleRoleInfo: userInfo.scaleRoleInfo }
        : this.dispatch(pairTarvelAction(scale, isWanted));
    await this.dispatch(acceptInvitationAction());
    if (!isWanted()) return undefined;
    if (!this.stored.userInfo.isInvitedUser)
      return this.dispatch(joinTarvelAction(scale, isWanted));
    const scales = await this.dispatch(readScales());
    // Without them, it isn't known in which unit the household weighs itself.
    if (!isWanted() || !scales) return undefined;
    const macAddress = scale.mac;
    const known = scales.find((each) => each.macAddress === macAddress) ?? { macAddress };
    return this.dispatch(retrieveUserInfoForTarvelAction(known, isWanted));
  }

  private connect(
    scale: FoundScale,
    admission: Admission,
    toDeletedUsers: unknown[],
  ): Promise<void> {
    const { wifiInfo } = this.stored;
    const { userIndex, userKey, secretKey } = keysOf(admission.scaleRoleInfo);
    const who = [scale, userIndex, userKey, secretKey] as const;
    // A scale in use goes on in the unit of its household, which needn't be that in which the person reads.
    const { weightUnit = convertWeightUnit(this.getState().local.unit) } = admission.scale;
    const metric = weightUnit === 'KG';
    if (wifiInfo.isModify)
      return SmartHomeScaleConfigProtocol.updateWiFiConfig(
        ...who,
        wifiInfo.ssid,
        storedWifiPassword(),
        metric,
      );
    const isAdmin = isMasterHere(this.stored);
    const { latitude = 0, longitude = 0 } = isAdmin ? admission.scale : {};
    return SmartHomeScaleConfigProtocol.connectAndRegisterNewUserWithDeleteAction(
      ...who,
      isAdmin,
      latitude,
      longitude,
      metric,
      toDeletedUsers,
    );
  }

  private follow(cause: ScaleCode | ServerRegistrationEvents): void {
    const [operateTitle, failure] = [titles[cause], failures[cause]];
    if (operateTitle) this.show({ operateTitle, isMeasuring: cause in measuringTitles });
    if (failure !== undefined) this.end(failure);
    if (cause === 'JoinScaleNotFoundEvent') this.end('not set up');
  }

  private hearScale(report: ScaleReport): void {
    if (report.type === ScaleStatusEventType.SCALE_DATA) {
      const { type, value } = report.value;
      if (type === ScaleMeasureStatus.WSPRegisterUserComplete) this.takeSlot(Number(value));
      if (type === ScaleMeasureStatus.SerialNumberReceived) this.takeSerial(String(value ?? ''));
      return;
    }
    const code = codeOf(report);
    const { isModify } = this.stored.wifiInfo;
    switch (code) {
      case ScaleStatusEvent.STATE_CONNECTED:
        if (!isModify) this.show({ connectTitle: 'weightMeasurementHint' });
        break;
      case ScaleStatusEvent.STATE_DISCONNECTED:
        if (!this.isComplete) this.end(errorType.scaleDisconnected);
        break;
      case ScaleStatusEvent.STATE_WIFI_BLE_NETWORK_FAIL:
        this.hasLostWifi = true;
        break;
      case ScaleStatusEvent.STATE_MEASURE_COMPLETED:
        void this.complete(() => this.uploadSlot());
        break;
      case ScaleEvent.EVENT_WIFI_BLE_NERWORK_SUCCESS:
        if (isModify) void this.complete(async () => 'done');
        break;
      default:
        if (code !== undefined) this.follow(code);
    }
  }

  private takeSlot(slot: number): void {
    if (!slot) return;
    this.slot = slot;
    this.show({ operateTitle: 'UserIndexAssigned', isMeasuring: false });
  }

  private takeSerial(serialNumber: string): void {
    if (!serialNumber || !this.scale) return this.end(errorType.pairWithServerFailed);
    this.serialNumber = serialNumber;
    const accountId = this.getState().account.account_id;
    const upload = updateSerialNumber(accountId, this.scale.mac, { serialNumber }).then(
      ({ code }) => code === 204 || this.end(errorType.pairWithServerFailed),
    );
    this.serialUploads = Promise.all([this.serialUploads, upload]);
  }

  private async uploadSlot(): Promise<Outcome> {
    const isSaved =
      this.scale &&
      this.slot &&
      (await this.dispatch(updateUserIndexToServer(this.scale, this.slot)));
    if (!isSaved) return errorType.pairWithServerFailed;
    return this.hasLostWifi ? errorType.wifiConfigError : 'done';
  }

  private async complete(lastStep: () => Promise<Outcome>): Promise<void> {
    if (this.isComplete) return;
    this.isComplete = true;
    const outcome = await lastStep();
    if (outcome === 'done') await this.serialUploads;
    if (outcome === 'done' && this.isOpen) this.switchToScale();
    this.end(outcome);
  }

  private switchToScale(): void {
    if (!this.admission) return;
    this.dispatch(switchCategory(IOT_DEVICES));
    const { scale, scaleRoleInfo } = this.admission;
    const { serialNumber, slot } = this;
    this.dispatch(
      makeCurrent(
        { ...scale, ...(serialNumber && { serialNumber }) },
        {
          isAdmin: isMasterHere(this.stored),
          scaleRoleInfo: { ...scaleRoleInfo, ...(slot && { userIndex: slot }) },
          chosenRole: undefined,
        },
      ),
    );
  }
}
