import type { ReactNode } from 'react';
import { type DrawingSize, Sheet } from './ink';

/** Creates a component that shows a drawing in any size. */
export const pictogram = (drawing: ReactNode, viewBox?: string) =>
  function Pictogram(size: DrawingSize) {
    return (
      <Sheet viewBox={viewBox} {...size}>
        {drawing}
      </Sheet>
    );
  };
