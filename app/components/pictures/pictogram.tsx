import type { ReactNode } from 'react';
import { type DrawingSize, Sheet } from './ink';

/** A drawing as a component, whose size the screen chooses. */
export const pictogram = (drawing: ReactNode, viewBox?: string) =>
  function Pictogram(size: DrawingSize) {
    return (
      <Sheet viewBox={viewBox} {...size}>
        {drawing}
      </Sheet>
    );
  };
