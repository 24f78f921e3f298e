/*
 * Holds the app's subscriptions to the device in one shared map, so that subscribing again under a
 * key replaces the earlier subscription instead of hearing everything twice.
 */
import type { Subscription } from '@/app/calls/ProtocolEvent';

/** What the app listens to at the device, one subscription each. */
export enum BLE_LISTENER {
  STATE = 'state_change',
  SCAN_STATE = 'scan_state',
  SCAN_DEVICE = 'scan_device',
  FIND_PHONE = 'find_my_phone',
  UNIT = 'unit_change',
  BATTERY = 'battery',
  WAKE_UP = 'wake_up',
  REAL_STEP = 'real_step',
  TARGET = 'target',
  HEART_RATE = 'heart_rate',
  STEP = 'step',
  SLEEP = 'sleep',
  REMINDER = 'reminder',
  SPORT = 'sport',
  HAND_UP = 'hand_up',
  BACK_LIGHT = 'back_light',
  TAKE_PHOTO = 'take_photo',
  ANTI_LOST_STATUS = 'anti_lost_status',
  NEW_AUDIO_SESSION = 'new_audio_session',
  BODY_TEMP = 'body_temp',
}

/**
 * Keys are plain strings, but `resetBleListeners` goes through the enum's values alone; a
 * subscription under another key stays until it is removed by that key.
 */
const held = new Map<string, Subscription>();

/** Holds the subscription in place of the one before. */
export function addBleListeners(key: string, subscription: Subscription): void {
  removeBleListener(key);
  held.set(key, subscription);
}

/**
 * Does nothing for a key that holds no subscription, so it may be called repeatedly.
 */
export function removeBleListener(key: string): void {
  held.get(key)?.remove();
  held.delete(key);
}

export function resetBleListeners(kept: readonly BLE_LISTENER[] = []): void {
  for (const key of Object.values(BLE_LISTENER)) if (!kept.includes(key)) removeBleListener(key);
}
