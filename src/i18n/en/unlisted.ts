/** Texts that screens ask for and that no catalogue holds. Each language brings its own beside its catalogue. */
export const unlisted = {
  errorPicker: 'The photos could not be opened',
  errorCamera: 'The camera could not be opened',
  errorPermissions:
    'Please allow access to the camera and the photos in the settings of your phone',
  errorShare: 'The picture could not be shared',
  errorSave: 'The picture could not be saved',
  errorReset: 'The watch could not be reset',
  storageFull:
    "The storage of your phone is full, so new data can't be kept. Please free some space and start Rivanta again.",
  storageFullAtSync:
    "The storage of your phone is full, so the data of your watch can't be kept. Please leave Rivanta running, free some space and sync again.",
  storageUnreadable:
    'The data on this phone could not be read, so Rivanta starts anew. What your account holds comes back by itself, the rest when your watch connects.',
  hasNotChoose: 'Please choose a background first',
  changePicture: 'Change the picture',
  search: 'Search',
  citySearchHint: 'Type the name of a city and choose it here.',
  Celsius: '°C',
  errorNoLink: 'Exception by bluetooth...',
  errorAnswers: 'Exception by options...',
  cameraButtons: { album: 'Album', capture: 'Take a photo', turn: 'Other camera' },
  watchButtons: { up: 'Upper button', oneTouch: 'Middle button', down: 'Lower button' },
  nightLooks: {
    hasDialBlue: 'Blue with a dial',
    hasDialWhite: 'White with a dial',
    hasDialGreen: 'Green with a dial',
    noDialBlue: 'Blue',
    noDialWhite: 'White',
    noDialGreen: 'Green',
  },
  previousPage: 'Previous page',
  nextPage: 'Next page',
};

/** Stands where a text is missing altogether, as it does for a missing value. */
export const noText = '--';
