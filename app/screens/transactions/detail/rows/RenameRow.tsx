/*
 * Shows the rename row and drops presses that follow an accepted one too quickly.
 */
import { useRef } from 'react';
import { type ColorName, ContentRow } from '~/component-library';

interface Props {
  color: ColorName;
  onPressRenameRow: () => void;
}

const REPEAT_GUARD_MS = 500;

export function RenameRow({ color, onPressRenameRow }: Props) {
  // A ref keeps the time between renders without causing one. `-Infinity` lets the first press
  // through, whatever the clock says.
  const pressedAt = useRef(-Infinity);
  const press = (): void => {
    const now = performance.now();
    // A dropped press doesn't restart the wait. After a press at 1000 ms, one at 1300 is dropped,
    // but one at 1600 passes because 600 ms have gone by since the accepted press.
    if (now - pressedAt.current < REPEAT_GUARD_MS) return;
    pressedAt.current = now;
    onPressRenameRow();
  };
  return <ContentRow icon={{ name: 'pencil', color }} label="Rename" border onPress={press} />;
}
