/** The model names that the native link module takes. What a stored device is called is its `ProductId`. */
export enum DeviceType {
  Fake = 'Fake',
  Dashel = 'Dashel',
  Corvik = 'Corvik',
  Halvo = 'Halvo',
  Pemra4 = 'Pemra4',
  Pemra4Hr = 'Pemra4Hr',
  Virell = 'Virell',
  Corvik3 = 'Corvik3',
  Corvik3Lite = 'Corvik3Lite',
  Tamsa = 'Tamsa',
  Oryne = 'Oryne',
  VirellPlus = 'VirellPlus',
  TamsaPlus = 'TamsaPlus',
  Corvik4Lite = 'Corvik4Lite',
  Corvik4 = 'Corvik4',
}
