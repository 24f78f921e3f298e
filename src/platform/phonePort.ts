import type { SqlJsStatic } from 'sql.js';

/**
 * What the page around the app's frame offers in place of a phone. Values cross as JSON text, so that nothing
 * of one window's objects is kept by the other; files cross as bytes.
 */
export interface PhonePort {
  /** Answers at once: facts about the phone, stored texts and secrets. */
  ask(capability: string, operation: string, args: string): string;
  /** Answers when the phone is done: native modules, dialogs, permissions. */
  call(module: string, operation: string, args: string): Promise<string>;
  /** Hears every event of the phone; answers the way to stop. */
  listen(listener: (module: string, event: string, payload: string) => void): () => void;
  readBytes(file: string): Uint8Array | undefined;
  writeBytes(file: string, bytes: Uint8Array): void;
  /** SQLite, as every phone has it. Its rows are too many to cross as text. */
  sqlite(): Promise<SqlJsStatic>;
}

export type HostOS = 'android' | 'ios';

export interface HostInfo {
  /** Android's API level; 0 on iOS. */
  apiLevel: number;
  brand: string;
  model: string;
  systemName: string;
  systemVersion: string;
  deviceName: string;
  buildVersion: string;
  bundleIdentifier: string;
  statusBarHeight: number;
}

export type AppStateName = 'active' | 'background' | 'inactive';

export interface SystemDialog {
  title?: string;
  message: string;
  /** Left to right. */
  buttons: string[];
  /** Only a button closes it. */
  mustAnswer?: boolean;
}

export interface StatusBarProps {
  /** For pale pages, and for dark ones. */
  barStyle: 'dark-content' | 'light-content';
}

export interface ShareOptions {
  /** A web link, or a picture as a data URI. */
  url: string;
  title?: string;
}

export interface ShareResult {
  /** False when the person closed the sheet instead. */
  shared: boolean;
}

export interface SnapshotOptions {
  /** Base64 text, a data URI, or the address of a temporary file. */
  result: 'base64' | 'data-uri' | 'tmpfile';
  /** The picture's size, at any density of the screen. Without it, the view's own. */
  pixels?: { width: number; height: number };
}

/** What a web view was served. */
export interface WebPage {
  address: string;
  html: string;
}

export type PictureSource = 'camera' | 'library';

export interface PictureOptions {
  width: number;
  height: number;
  /** The person chooses the part of the picture. */
  cropping: boolean;
  /** What is cropped is shown as a circle. */
  cropperCircleOverlay: boolean;
}

export interface ChosenPicture {
  /** Where it lies on the phone. */
  path: string;
  width: number;
  height: number;
  mime: string;
  /** In Base64. */
  data: string;
}

/** What kept the phone from giving a picture. */
export type PictureFault = 'picker' | 'camera' | 'image' | 'permissions';

/** What the app is known by at Google. */
export interface GoogleSetup {
  clientID: string;
  serverClientID: string;
}

export interface TwitterTokens {
  authToken: string;
  authTokenSecret: string;
}

export interface AppleAnswer {
  /** With it the account service asks Apple who this is. */
  code: string;
  /** Told at the first sign-in only. */
  givenName?: string | null;
  familyName?: string | null;
}

/** In decimal degrees. */
export interface Coordinates {
  latitude: number;
  longitude: number;
}

/** An access point that the phone has seen. */
export interface WifiNetwork {
  SSID: string;
  /** In MHz. */
  frequency: number;
  /** In dBm: higher is stronger. */
  level: number;
}

export type PermissionResult = 'granted' | 'denied' | 'never_ask_again';

/** The words with which the phone asks for its location services. */
export interface LocationDialog {
  message: string;
  ok: string;
  cancel: string;
}

/** One value for the pre-production and one for the production server set. */
export type PerServerSet = [preProduction: string, production: string];

/** What a build is given from outside: addresses and the keys of other people's services. */
export interface BuildSettings {
  apiHost: PerServerSet;
  communityHost: PerServerSet;
  watchFaceStoreHost: PerServerSet;
  /** The store's public site, where people publish their faces. */
  watchFaceSite: string;
  scalePlatformEndpoint: PerServerSet;
  makerSite: string;
  makerFiles: string;
  supportSite: string;
  /** Offers the tool with which a computer updates the earbuds. */
  earbudsSite: string;
  /** Where Android's store is on the web, and the app's own page in that of iOS. */
  storeSite: Record<HostOS, string>;
  googleMapsHost: string;
  baiduMapsHost: string;
  weatherHost: string;
  uuidHost: string;
  clientId: { android: PerServerSet; ios: PerServerSet };
  twitter: { key: string; secret: string };
  google: { clientID: { android: string; ios: string }; serverClientID: string };
  facebookAppId: string;
  baiduKey: string;
  googleKey: string;
  weatherKey: string;
}
