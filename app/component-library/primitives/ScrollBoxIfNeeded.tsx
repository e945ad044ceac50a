import { useState } from 'react';
import { ScrollBox, type ScrollBoxProps } from './ScrollBox';

/** A `ScrollBox` that scrolls only if its content is taller than the box. */
export function ScrollBoxIfNeeded({ onLayout, onContentSizeChange, ...props }: ScrollBoxProps) {
  const [frameHeight, setFrameHeight] = useState(0);
  const [contentHeight, setContentHeight] = useState(0);
  return (
    <ScrollBox
      flexGrow={0}
      {...props}
      // A difference of less than 1 px is only a rounding error.
      scrollEnabled={contentHeight > frameHeight + 1}
      onLayout={(event) => {
        setFrameHeight(event.nativeEvent.layout.height);
        onLayout?.(event);
      }}
      onContentSizeChange={(width, height) => {
        setContentHeight(height);
        onContentSizeChange?.(width, height);
      }}
    />
  );
}
