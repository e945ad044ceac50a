/*
 * A hook without state or subscription, so it causes no renders.
 */
import { getAppName } from './getAppName';

export const useAppName = (): string => getAppName();
