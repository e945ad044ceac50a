import type { ReactNode } from 'react';
import { type DrawingSize, Sheet } from './ink';

/** Creates a component from a drawing. The screen chooses its size. */
export const pictogram = (drawing: ReactNode, viewBox?: string) =>
  function Pictogram(size: DrawingSize) {
    return (
      <Sheet viewBox={viewBox} {...size}>
        {drawing}
      </Sheet>
    );
  };
