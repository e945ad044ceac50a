/*
 * Wraps a component so that it receives the action sheet function as a prop.
 */
import type { ComponentType } from 'react';
import type { ActionSheet } from './ActionSheetContext';
import { useActionSheet } from './useActionSheet';

/** Passes `showActionSheetWithOptions` to a component that cannot use hooks. */
export function connectActionSheet<Props extends object>(Component: ComponentType<Props>) {
  // The hook's result is spread last, so it wins over a passed prop of the same name.
  const Connected = (props: Omit<Props, keyof ActionSheet>) => (
    <Component {...(props as Props)} {...useActionSheet()} />
  );
  Connected.displayName = `connectActionSheet(${Component.displayName ?? Component.name})`;
  return Connected;
}
