import { useEffect, useEffectEvent, useRef } from 'react';
import { drawPages } from './drawPages.web';
import type { PdfProps } from './types';

const FILL = { flex: '1 1 0', overflowY: 'auto' } as const;

export function Pdf({ title, source, onLoadComplete, onError }: PdfProps) {
  const frame = useRef<HTMLDivElement>(null);
  // Twice as fine as a plain screen needs, so that it bears being zoomed into.
  const draw = useEffectEvent(() => drawPages(source, innerWidth * Math.max(2, devicePixelRatio)));
  const fail = useEffectEvent(onError);
  const show = useEffectEvent((pages: HTMLCanvasElement[]) => {
    frame.current?.replaceChildren(...pages);
    onLoadComplete();
  });

  useEffect(() => {
    let isWanted = true;
    draw().then(
      (pages) => isWanted && show(pages),
      (error: unknown) => isWanted && fail(error),
    );
    return () => {
      isWanted = false;
    };
  }, [source.uri]);

  return <div ref={frame} role="document" aria-label={title} tabIndex={0} style={FILL} />;
}
