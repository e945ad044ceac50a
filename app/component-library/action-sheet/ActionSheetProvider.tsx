import { type ReactNode, useCallback, useEffect, useMemo, useRef, useState } from 'react';
import { onSessionEnd } from '~/utilities/session/currentSession';
import { useReducedMotion } from '../media/useReducedMotion';
import { OwnWindow } from '../overlay/OwnWindow';
import { ActionSheetContext } from './ActionSheetContext';
import type { ActionSheetCallback, ActionSheetOptions } from './ActionSheetOptions';
import { ActionSheetUI } from './ActionSheetUI';

interface Request {
  options: ActionSheetOptions;
  callback: ActionSheetCallback;
}

/**
 * Lets the components inside it open an action sheet: a short list of choices at the bottom of the
 * window.
 */
export function ActionSheetProvider({ children }: { children?: ReactNode }) {
  const [request, setRequest] = useState<Request | null>(null);
  const isReducedMotion = useReducedMotion();
  const isAnswered = useRef(false);
  // Closes the sheet at logout, because the provider stays mounted and would show the sheet to the
  // next user.
  useEffect(() => onSessionEnd(() => setRequest(null)), []);

  const showActionSheetWithOptions = useCallback(
    (options: ActionSheetOptions, callback: ActionSheetCallback) => {
      isAnswered.current = false;
      setRequest({ options, callback });
    },
    [],
  );
  const actionSheet = useMemo(() => ({ showActionSheetWithOptions }), [showActionSheetWithOptions]);

  const answer = (index: number | undefined): void => {
    // Ignores a quick second press, which may arrive before the sheet has closed.
    if (!request || isAnswered.current) return;
    isAnswered.current = true;
    setRequest(null);
    void request.callback(index);
  };

  return (
    <ActionSheetContext value={actionSheet}>
      {children}
      {request && (
        <OwnWindow
          transparent
          statusBarTranslucent
          aria-label={request.options.title ?? 'Menu'}
          navigationBarTranslucent
          animationType={isReducedMotion ? 'none' : 'fade'}
          onRequestClose={() => answer(request.options.cancelButtonIndex)}
        >
          <ActionSheetUI {...request.options} onSelect={answer} />
        </OwnWindow>
      )}
    </ActionSheetContext>
  );
}
