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
};

/** Has just signed up. */
export const noel: Person = {
  id: '5f0c2a71e4b0a93d1c7e0003',
  email: 'noel@example.com',
  password: PASSWORD,
  devices: [],
  scales: [],
};

/** Whom the simulated service knows from its start. */
export const people = [robin, ada, noel];
