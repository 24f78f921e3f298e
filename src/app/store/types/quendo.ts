export interface QuendoState {
  wifiInfo: { ssid: string };
  deviceInfo: { id: string; [more: string]: unknown }[];
  record: Record<string, unknown>;
}
