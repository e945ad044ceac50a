import { useIsFocused } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { Reachable } from './Reachable';

interface Props {
  accessible?: boolean | undefined;
  children: ReactNode;
}

/** Keeps keyboards and screen readers inside the screen in front while others lie beneath it. */
export const FocusContainer = (props: Props) => <Reachable isInFront={useIsFocused()} {...props} />;
