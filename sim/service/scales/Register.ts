import type { Context } from 'hono';
import type { ScaleBatteryInfo } from '@/app/store/types/tarvel';
import type { ScaleScreenSettings } from '@/scale/services/records';
import { userKeyOf, type Household } from '../../scenes/parts/households';
import type { Scale } from '../../scenes/parts/people';
import { refusal, type Site } from '../Site';
import type { WeighIn } from './WeighIn';

export interface Member {
  account: string;
  userKey: string;
  /** 0 until the scale has given them a slot. */
  userIndex: number;
  master: boolean;
  /** The higher, the later they came to this scale. */
  since: number;
}

/** What the service knows of one scale, for all of its users. */
export interface KnownScale {
  info: Scale;
  members: Member[];
  /** Slots of people who have left, which the scale still holds. */
  toDelete: number[];
  /** Weigh-ins of nobody, the oldest first. */
  unknown: WeighIn[];
  screens?: ScaleScreenSettings;
  sound?: boolean;
  // Told by the scale itself, once it has a network.
  battery?: ScaleBatteryInfo['status'];
  firmware?: number;
  /** The firmware that is on offer for it. */
  newestFirmware?: number;
}

/** The scales of one site, by MAC address. */
export class Register {
  readonly scales = new Map<string, KnownScale>();
  private arrivals = 0;

  constructor(private readonly site: Site) {}

  /** A scale without users, in place of whatever was known of it. */
  open(info: Scale): KnownScale {
    const scale: KnownScale = { info: { ...info }, members: [], toDelete: [], unknown: [] };
    this.scales.set(info.macAddress, scale);
    return scale;
  }

  /** A scale that has been in use. */
  settle({ scale: info, firmware, residents }: Household): KnownScale {
    const scale = this.open(info);
    for (const { account, userIndex, master = false } of residents)
      Object.assign(this.admit(scale, account), { userIndex, master });
    return Object.assign(scale, { firmware, newestFirmware: firmware, battery: 'FULL' as const });
  }

  /** Makes the account a user of the scale, if it isn't one, and the scale the last that it came to. */
  admit(scale: KnownScale, account: string): Member {
    let member = memberOf(scale, account);
    if (!member) {
      const userKey = userKeyOf(scale.info.macAddress, account);
      member = { account, userKey, userIndex: 0, master: false, since: 0 };
      scale.members.push(member);
    }
    this.arrivals += 1;
    member.since = this.arrivals;
    return member;
  }

  /** The account's scales, the one that it came to last at the end. */
  of(account: string): KnownScale[] {
    const since = (scale: KnownScale) => memberOf(scale, account)?.since ?? 0;
    return [...this.scales.values()].filter(since).sort((one, other) => since(one) - since(other));
  }

  /** The scale that a request names and its sender on it. Strangers get a 404, and members a 403 for the master's things. */
  visit(context: Context, who: 'anyone' | 'master' = 'anyone', mac = context.req.param('mac')) {
    const account = this.site.account(context);
    const scale = this.scales.get(mac ?? '');
    const me = scale && memberOf(scale, account);
    if (!scale || !me) throw refusal(404, 'The account has no such scale');
    if (who === 'master' && !me.master) throw refusal(403, "This is the master's to do");
    return { scale, me };
  }
}

export const memberOf = ({ members }: KnownScale, account: string): Member | undefined =>
  members.find((member) => member.account === account);
