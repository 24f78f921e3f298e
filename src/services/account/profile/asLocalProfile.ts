import { METRIC, type MeasurementSystem } from '@/app/config/measurement';
import { fieldsOf } from '@/app/net/fieldsOf';
import type { RequestResult } from '@/app/net/RequestOptions';
import type { LocalProfile } from '@/app/store/types/local';
import { convertDateFromString } from '@/app/utils/dates/parts';
import { convertUnitToConstants } from '@/app/utils/units/systems';

/** Some imperial heights are feet, and some were stored in centimetres. */
function inInches(height: number): number {
  if (height >= 3 && height <= 9) return height * 12;
  return height >= 120 ? height / 2.54 : height;
}

/** Some imperial weights were stored in kilograms. */
const inPounds = (weight: number) => (weight < 95 ? weight * 2.2 : weight);

const asText = (value: unknown) => (typeof value === 'string' && value ? value : undefined);

/** A measure in whole numbers with its system. Without a unit it is metric, and without a value there is no measure. */
function measure(value: unknown, unit: unknown, repaired: (imperial: number) => number) {
  if (typeof value !== 'number' || !value) return {};
  const system: MeasurementSystem = convertUnitToConstants(asText(unit) ?? null);
  return { value: Math.round(system === METRIC ? value : repaired(value)), system };
}

/** The profile of an answer of the account service as this phone holds profiles. What the service lacks is left out. */
export function asLocalProfile(answer: unknown): Partial<LocalProfile> {
  const fields = fieldsOf(answer);
  const height = measure(fields.height, fields.heightUnit, inInches);
  const weight = measure(fields.weight, fields.weightUnit, inPounds);
  const born = asText(fields.dateOfBirth);
  const profile: Partial<LocalProfile> = {
    firstName: asText(fields.firstname),
    lastName: asText(fields.lastname),
    nickName: asText(fields.nickname),
    avatar: asText(fields.avatar),
    country: asText(fields.country),
    tz: asText(fields.timezone),
    locale: asText(fields.locale),
    gender: asText(fields.gender),
    height: height.value,
    heightUnit: height.system,
    weight: weight.value,
    weightUnit: weight.system,
    dateOfBirth: born && /^\d{4}-\d\d-\d\d/.test(born) ? convertDateFromString(born) : undefined,
  };
  return Object.fromEntries(Object.entries(profile).filter(([, value]) => value !== undefined));
}

/** What the service told of someone, if it did: nothing of an account without a profile. */
export function profileIn({ code, body }: RequestResult): Partial<LocalProfile> | undefined {
  if (code === 204) return {};
  return code === 200 && fieldsOf(body) === body ? asLocalProfile(body) : undefined;
}

/** Whether they entered it: the home page tells time zone and language also of someone who never did. */
export const isEntered = ({ firstName, dateOfBirth }: Partial<LocalProfile>): boolean =>
  !!firstName || !!dateOfBirth?.length;
