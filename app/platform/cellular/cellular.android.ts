/*
 * Reads the name of the mobile network through `expo-cellular`.
 */
import { getCarrierNameAsync } from 'expo-cellular';
import type { Cellular } from './types';

export const cellular: Cellular = { getCarrierName: getCarrierNameAsync };
