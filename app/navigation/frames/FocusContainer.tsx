import { useIsFocused } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { Reachable } from './Reachable';

interface Props {
  accessible?: boolean | undefined;
  children: ReactNode;
}

/** Keeps keyboard focus and screen readers out of a screen while another one covers it. */
export const FocusContainer = (props: Props) => <Reachable isInFront={useIsFocused()} {...props} />;
