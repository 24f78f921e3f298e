/*
 * Two file loggers that keep connecting and disconnecting apart by name.
 */
import { FileLogger } from '@/app/log/FileLogger';

export const bleConnectLogger = new FileLogger('ble[connect]');
export const bleDisconnectLogger = new FileLogger('ble[disconnect]');
