import {
  createContext,
  memo,
  type ReactNode,
  type Ref,
  type RefObject,
  use,
  useCallback,
  useEffect,
  useImperativeHandle,
  useLayoutEffect,
  useRef,
  useState,
} from 'react';
import { StyleSheet, View } from 'react-native';
import { Box, Pressable } from '~/component-library';
import type { SwipeListHandle } from './SwipeListHandle';
import { SwipeMover, type SwipeMoverHandle, type SwipeWatcher } from './SwipeMover';
import type { SwipeRowHandle } from './SwipeRowHandle';
import { OPEN_DISTANCE } from './swipeSettings';

interface Props {
  ref?: Ref<SwipeRowHandle> | undefined;
  rowKey: string;
  swipeListRef: RefObject<SwipeListHandle>;
  /** The content behind the row. Rendered only while part of it is visible. */
  hidden: ReactNode;
  onOpen?: ((rowKey: string) => void) | undefined;
  onClose?: ((rowKey: string) => void) | undefined;
  isEnabled?: boolean | undefined;
  /** Must be opaque, because it covers `hidden`. */
  children: ReactNode;
}

interface Content {
  front: ReactNode;
  hidden: ReactNode;
}

interface FrameHandle extends SwipeRowHandle {
  /** Closes the row without an animation when the list reuses it for another item. */
  reset: () => void;
}

interface FrameProps {
  ref: Ref<FrameHandle>;
  isEnabled: boolean;
  onOpenChange: (isOpen: boolean) => void;
}

type Phase = 'closed' | 'dragged' | 'open';

/** A click within this time after a drag still belongs to the drag. */
const CLICK_MS = 100;

const styles = StyleSheet.create({ moved: { overflow: 'hidden' } });

// Passes a row's content to `Front` and `Hidden`. When a list reuses a row for another item, only
// these two render again, not the whole row.
const ContentContext = createContext<Content>({ front: null, hidden: null });

const Front = () => use(ContentContext).front;

const Hidden = () => (
  <Box position="absolute" top={0} right={0} bottom={0} width={OPEN_DISTANCE}>
    {use(ContentContext).hidden}
  </Box>
);

interface Swipe extends FrameHandle, SwipeWatcher {
  setMover: (mover: SwipeMoverHandle | null) => void;
}

function createSwipe(
  setPhase: (phase: Phase) => void,
  onOpenChange: (isOpen: boolean) => void,
): Swipe {
  let mover: SwipeMoverHandle | null = null;
  let isOpen = false;
  let isMoved = false;
  let draggedAt = 0;

  const settle = (opens: boolean) => {
    const wasOpen = isOpen;
    isOpen = opens;
    if (opens) setPhase('open');
    if (opens !== wasOpen) onOpenChange(opens);
  };
  const rest = () => {
    if (isOpen) return;
    isMoved = false;
    setPhase('closed');
  };

  return {
    setMover: (newMover) => {
      mover = newMover;
    },
    startDrag: () => {
      isMoved = true;
      setPhase('dragged');
    },
    endDrag: (opens) => {
      draggedAt = Date.now();
      settle(opens);
    },
    rest,
    closeRow: () => {
      if (!isOpen) return;
      settle(false);
      mover?.glideTo(0);
    },
    openRow: (distance = OPEN_DISTANCE) => {
      isMoved = true;
      settle(true);
      mover?.glideTo(-distance);
    },
    wasJustDragged: () => Date.now() - draggedAt < CLICK_MS,
    reset: () => {
      if (!isMoved) return;
      mover?.putBack();
      settle(false);
      rest();
    },
  };
}

/**
 * The moving parts of a row. A closed row has no `overflow: hidden`, because this style slows down
 * browsers.
 */
const SwipeFrame = memo(function SwipeFrame({ ref, isEnabled, onOpenChange }: FrameProps) {
  const [phase, setPhase] = useState<Phase>('closed');
  const [row] = useState(() => createSwipe(setPhase, onOpenChange));
  useImperativeHandle(ref, () => row, [row]);

  useEffect(() => {
    if (!isEnabled) row.closeRow();
  }, [isEnabled, row]);

  return (
    <View collapsable={false} style={phase === 'closed' ? undefined : styles.moved}>
      {phase !== 'closed' && <Hidden />}
      <SwipeMover ref={row.setMover} watcher={row} isEnabled={isEnabled} isOpen={phase === 'open'}>
        <Front />
        {phase !== 'closed' && (
          <Pressable
            position="absolute"
            top={0}
            right={0}
            bottom={0}
            left={0}
            pressedStyle="none"
            accessibilityLabel="Close quick edits"
            onPress={row.closeRow}
          />
        )}
      </SwipeMover>
    </View>
  );
});

/**
 * A row that shows hidden content when the user swipes it to the left. Lists contain dozens of
 * these rows, so a closed row must render fast.
 */
export function SwipeRow({
  ref,
  rowKey,
  swipeListRef,
  hidden,
  onOpen,
  onClose,
  isEnabled = true,
  children,
}: Props) {
  const frame = useRef<FrameHandle>(null);
  const latest = useRef({ rowKey, onOpen, onClose });
  useLayoutEffect(() => {
    latest.current = { rowKey, onOpen, onClose };
  });
  const reportOpenChange = useCallback((isOpen: boolean) => {
    const { rowKey: key, onOpen: reportOpen, onClose: reportClose } = latest.current;
    (isOpen ? reportOpen : reportClose)?.(key);
  }, []);

  useImperativeHandle(ref, () => frame.current as SwipeRowHandle, []);

  useLayoutEffect(() => {
    const row = frame.current;
    if (!row) return undefined;
    const unregister = swipeListRef.current.register(rowKey, row);
    return () => {
      unregister();
      // Closes the row, because the list is removing it or reusing it for another item.
      row.reset();
    };
  }, [swipeListRef, rowKey]);

  return (
    <ContentContext value={{ front: children, hidden }}>
      <SwipeFrame ref={frame} isEnabled={isEnabled} onOpenChange={reportOpenChange} />
    </ContentContext>
  );
}
