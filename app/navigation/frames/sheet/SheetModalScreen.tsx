/*
 * Connects a sheet's content to its frame. The content is a function that receives callbacks to
 * close the sheet and to replace its header, and components deeper inside can hold the sheet open
 * through `HoldSheetContext`.
 */
import { useCallback, useState, type ReactNode } from 'react';
import { ErrorBoundary } from '../errors/ErrorBoundary';
import { FocusContainer } from '../FocusContainer';
import { SheetModalWrapper, type SheetSettings } from './SheetModalWrapper';
import { HoldSheetContext } from './useHoldSheet';

type HeaderRenderer = (header: { onRequestClose: () => void }) => ReactNode;

export interface SheetContentProps {
  onRequestClose: () => void;
  /** Replaces the header. A renderer that returns null removes it. */
  renderSheetHeader: (renderer: HeaderRenderer) => void;
}

export interface SheetFrameProps extends SheetSettings {
  renderHeader?: HeaderRenderer;
  children: (content: SheetContentProps) => ReactNode;
}

export function SheetModalScreen({
  onClosed,
  renderHeader,
  children,
  canClose = true,
  ...settings
}: SheetFrameProps & { onClosed: () => void }) {
  // The wrapping function stops React from calling `renderHeader` as an initializer. Only the
  // first `renderHeader` counts; later changes go through `renderSheetHeader`.
  const [header, setHeader] = useState<HeaderRenderer | undefined>(() => renderHeader);
  // While true, the user cannot close the sheet by dragging or tapping outside, but
  // `onRequestClose` still works.
  const [isHeld, setIsHeld] = useState(false);
  // React would call a bare renderer as a state updater, so it is wrapped too.
  const renderSheetHeader = useCallback(
    (renderer: HeaderRenderer) => setHeader(() => renderer),
    [],
  );
  return (
    <FocusContainer>
      <SheetModalWrapper
        {...settings}
        canClose={canClose && !isHeld}
        header={header?.({ onRequestClose: onClosed })}
        onClosed={onClosed}
      >
        <HoldSheetContext value={setIsHeld}>
          <ErrorBoundary>{children({ onRequestClose: onClosed, renderSheetHeader })}</ErrorBoundary>
        </HoldSheetContext>
      </SheetModalWrapper>
    </FocusContainer>
  );
}
