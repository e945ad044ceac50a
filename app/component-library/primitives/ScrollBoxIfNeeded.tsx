import { useState } from 'react';
import { ScrollBox, type ScrollBoxProps } from './ScrollBox';

/** Scrolls only when its content is taller than itself. */
export function ScrollBoxIfNeeded({ onLayout, onContentSizeChange, ...props }: ScrollBoxProps) {
  const [frameHeight, setFrameHeight] = useState(0);
  const [contentHeight, setContentHeight] = useState(0);
  return (
    <ScrollBox
      flexGrow={0}
      {...props}
      // Heights come in fractions of a pixel, and not in the same ones.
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
