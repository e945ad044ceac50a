/*
 * Reads the device's class at each call, not once at import.
 */
import { deviceInfo } from '~/platform/deviceInfo/deviceInfo';
import type { DeviceClass } from './types';

export const getDeviceClass = (): DeviceClass => deviceInfo.deviceClass;
