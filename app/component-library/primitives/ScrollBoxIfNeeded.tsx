import { useState } from 'react';
import { ScrollBox, type ScrollBoxProps } from './ScrollBox';

/**
 * A `ScrollBox` that is only as tall as its content, and ignores drags while all of the content is
 * visible.
 */
export function ScrollBoxIfNeeded({ onLayout, onContentSizeChange, ...props }: ScrollBoxProps) {
  const [frameHeight, setFrameHeight] = useState(0);
  const [contentHeight, setContentHeight] = useState(0);
  return (
    <ScrollBox
      flexGrow={0}
      {...props}
      // Ignores a difference of up to 1 px, which is only a rounding error.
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
