/*
 * Sends the given analytics event on each press of the calling screen's tab until that screen
 * unmounts.
 */
import type { MaterialTopTabNavigationProp } from '@react-navigation/material-top-tabs';
import { type ParamListBase, useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { trackEvent } from '~/analytics/trackEvent';

export function useTrackTabPress(eventName: string): void {
  const navigation = useNavigation<MaterialTopTabNavigationProp<ParamListBase>>();
  // The effect returns the unsubscribe function from addListener, so a changed event name replaces
  // the old listener.
  useEffect(
    () => navigation.addListener('tabPress', () => trackEvent(eventName)),
    [navigation, eventName],
  );
}
