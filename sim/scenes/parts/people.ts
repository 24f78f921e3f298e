import type { AccountProfile } from '@/services/account/client/AccountProfile';

/** A watch or earbuds as the pairing service lists it. */
export interface PairedDevice {
  serialNumber: string;
  product: string;
  deviceName: string;
  macAddress: string;
}

/** A scale as its service lists it. */
export interface Scale {
  serialNumber: string;
  macAddress: string;
  deviceName: string;
  weightUnit: 'KG' | 'LB';
  city: string;
  latitude: number;
  longitude: number;
}

export interface Person {
  id: string;
  email: string;
  password: string;
  devices: PairedDevice[];
  scales: Scale[];
  /** Signs in with Google, Facebook, Twitter or Apple, and has no password here. */
  isThirdParty?: boolean;
  /** Has answered the mail that asks whether the address is theirs. */
  isConfirmed?: boolean;
  profile?: Partial<AccountProfile>;
}

const PASSWORD = 'Rivanta1';

/** Wears a watch and owns a scale. */
export const robin: Person = {
  id: '5f0c2a71e4b0a93d1c7e0001',
  email: 'robin@example.com',
  password: PASSWORD,
  devices: [
    {
      serialNumber: '204518300417',
      product: 'Corvik3',
      deviceName: 'Corvik3 0417',
      macAddress: 'C4:3A:9B:10:04:17',
    },
  ],
  scales: [
    {
      serialNumber: '310922700055',
      macAddress: 'D0:5F:64:27:00:55',
      deviceName: 'Tarvel 0055',
      weightUnit: 'KG',
      city: 'Geneva',
      latitude: 46.2044,
      longitude: 6.1432,
    },
  ],
  isConfirmed: true,
  profile: {
    firstname: 'Robin',
    lastname: 'Keller',
    nickname: 'Robin',
    country: 'CH',
    gender: 'MALE',
    height: 182,
    heightUnit: 'CM',
    weight: 78,
    weightUnit: 'KG',
    dateOfBirth: '1988-04-12',
  },
};

/** Listens with earbuds. */
export const ada: Person = {
  id: '5f0c2a71e4b0a93d1c7e0002',
  email: 'ada@example.com',
  password: PASSWORD,
  devices: [
    {
      serialNumber: 'E8:07:BF:61:22:09',
      product: 'Oryne',
      deviceName: 'Oryne_2209',
      macAddress: 'E8:07:BF:61:22:09',
    },
  ],
  scales: [],
  isConfirmed: true,
  profile: { firstname: 'Ada', lastname: 'Okafor', nickname: 'Ada' },
};

/** Has just signed up, and entered nothing yet. */
export const noel: Person = {
  id: '5f0c2a71e4b0a93d1c7e0003',
  email: 'noel@example.com',
  password: PASSWORD,
  devices: [],
  scales: [],
};

/** Signed up with a sign-in service, and used her watch with an older app before. */
export const lea: Person = {
  id: '5f0c2a71e4b0a93d1c7e0004',
  email: 'lea@example.com',
  password: '',
  devices: [
    {
      serialNumber: '104213500086',
      product: 'Halvo',
      deviceName: 'Halvo 0421',
      macAddress: 'D8:2C:14:6A:04:21',
    },
  ],
  scales: [],
  isThirdParty: true,
  isConfirmed: true,
  profile: {
    firstname: 'Lea',
    lastname: 'Favre',
    nickname: 'Lea',
    country: 'FR',
    gender: 'FEMALE',
    height: 66,
    heightUnit: 'IN',
    weight: 132,
    weightUnit: 'LB',
    dateOfBirth: '1994-09-30',
  },
};

/** Has entered her profile, and has a new watch still to pair. */
export const mira: Person = {
  id: '5f0c2a71e4b0a93d1c7e0005',
  email: 'mira@example.com',
  password: PASSWORD,
  devices: [],
  scales: [],
  isConfirmed: true,
  profile: {
    firstname: 'Mira',
    lastname: 'Lindqvist',
    nickname: 'Mira',
    country: 'SE',
    gender: 'FEMALE',
    height: 169,
    heightUnit: 'CM',
    weight: 61,
    weightUnit: 'KG',
    dateOfBirth: '1996-02-17',
  },
};

/** Changes between two watches, and has earbuds too. */
export const jonas: Person = {
  id: '5f0c2a71e4b0a93d1c7e0006',
  email: 'jonas@example.com',
  password: PASSWORD,
  devices: [
    {
      serialNumber: '180907001264',
      product: 'Halvo',
      deviceName: 'Halvo 1264',
      macAddress: 'D8:2C:14:6A:12:64',
    },
    {
      serialNumber: '221104003871',
      product: 'Corvik4',
      deviceName: 'Corvik4 3871',
      macAddress: 'C4:3A:9B:22:38:71',
    },
    {
      serialNumber: 'E8:07:BF:61:40:52',
      product: 'Oryne',
      deviceName: 'Oryne_4052',
      macAddress: 'E8:07:BF:61:40:52',
    },
  ],
  scales: [],
  isConfirmed: true,
  profile: {
    firstname: 'Jonas',
    lastname: 'Brandt',
    nickname: 'Jonas',
    country: 'DE',
    gender: 'MALE',
    height: 178,
    heightUnit: 'CM',
    weight: 74,
    weightUnit: 'KG',
    dateOfBirth: '1979-11-03',
  },
};

/** Whom the simulated service knows from its start. */
export const people = [robin, ada, noel, lea, mira, jonas];
