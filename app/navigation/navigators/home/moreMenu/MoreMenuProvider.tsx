/*
 * Keeps the open state of the more menu and shares it through three contexts. A request passes
 * through `dispatch` into `isOpen`, and an effect then animates `progress` towards 1 or 0 for the
 * styles of the sheet and the overlay. Since the contexts are separate, a component that only
 * sends requests need not render again when the menu opens.
 */
import {
  createContext,
  use,
  useCallback,
  useEffect,
  useMemo,
  useState,
  type ReactNode,
} from 'react';
import { Easing, useSharedValue, withTiming, type SharedValue } from 'react-native-reanimated';
import { setCloseMoreMenu } from '~/navigation/helpers/closeMoreMenu';
import { onSessionEnd } from '~/utilities/session/currentSession';

type Change = boolean | ((isOpen: boolean) => boolean);

const MOVE_MS = 250;

const OpenContext = createContext(false);
/**
 * Has no usable default, so reading it outside the provider throws. The other two contexts fall
 * back to a closed menu and a dispatch that does nothing.
 */
const ProgressContext = createContext<SharedValue<number> | null>(null);
const DispatchContext = createContext<(change: Change) => void>(() => undefined);

const CHANGES = {
  open: true,
  close: false,
  // A function, so that React applies it to the latest state and not to the one from an earlier
  // render.
  toggle: (isOpen: boolean) => !isOpen,
} satisfies Record<string, Change>;

export const useIsMoreMenuOpen = (): boolean => use(OpenContext);

export function useMoreMenuProgress(): SharedValue<number> {
  const progress = use(ProgressContext);
  if (!progress) throw new Error('useMoreMenuProgress must be used within a MoreMenuProvider');
  return progress;
}

export function useMoreMenuDispatch(kind: keyof typeof CHANGES): () => void {
  const dispatch = use(DispatchContext);
  return useCallback(() => dispatch(CHANGES[kind]), [dispatch, kind]);
}

export function MoreMenuProvider({ children }: { children: ReactNode }) {
  const [isOpen, setIsOpen] = useState(false);
  const progress = useSharedValue(0);

  useEffect(() => {
    const easing = Easing.inOut(Easing.cubic);
    progress.set(withTiming(isOpen ? 1 : 0, { duration: MOVE_MS, easing }));
  }, [isOpen, progress]);

  const dispatch = useCallback(
    (change: Change) => {
      // Ignores changes while the sheet moves, so that the second tap of a double tap does not undo
      // the first.
      const at = progress.get();
      if (at === 0 || at === 1) setIsOpen(change);
    },
    [progress],
  );
  // Sets the state directly, because `dispatch` would ignore the request if the session ended
  // while the sheet was moving.
  useEffect(() => onSessionEnd(() => setIsOpen(false)), []);
  useEffect(() => setCloseMoreMenu(() => dispatch(CHANGES.close)), [dispatch]);
  const content = useMemo(() => children, [children]);

  return (
    <ProgressContext value={progress}>
      <DispatchContext value={dispatch}>
        <OpenContext value={isOpen}>{content}</OpenContext>
      </DispatchContext>
    </ProgressContext>
  );
}
