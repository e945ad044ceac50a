/*
 * Shows a PDF in the browser by loading the reader on demand, drawing the pages on canvases and
 * putting them into a scrolling frame. A new `source.uri` starts another drawing, and the effect's
 * cleanup makes the former result go unused.
 */
import type * as Reader from 'pdfjs-dist';
import { useEffect, useEffectEvent, useRef } from 'react';
import { drawPages } from './drawPages.web';
import type { PdfProps } from './types';

const FILL = { flex: '1 1 0', overflowY: 'auto' } as const;

/** The folder in which the build puts the files of the PDF reader. */
const FOLDER = '/pdf-reader';

async function loadReader(): Promise<typeof Reader> {
  const address = `${FOLDER}/pdf.js`;
  // The comment keeps Metro from resolving this import, so the browser loads the file at run time.
  const reader = (await import(/* @metro-ignore */ address)) as typeof Reader;
  reader.GlobalWorkerOptions.workerSrc = `${FOLDER}/pdf.worker.js`;
  return reader;
}

const draw = async ({ uri, headers = {} }: PdfProps['source']) =>
  drawPages(await loadReader(), {
    url: uri,
    httpHeaders: headers,
    standardFontDataUrl: `${FOLDER}/fonts/`,
  });

export function Pdf({ title, source, onLoadComplete, onError }: PdfProps) {
  const frame = useRef<HTMLDivElement>(null);
  // Effect events read the latest props, so new headers or callbacks alone do not start another
  // drawing.
  const start = useEffectEvent(() => draw(source));
  const fail = useEffectEvent(onError);
  const show = useEffectEvent((pages: HTMLCanvasElement[]) => {
    // React renders no children into this element, so replacing them directly does not conflict
    // with it.
    frame.current?.replaceChildren(...pages);
    onLoadComplete();
  });

  useEffect(() => {
    // Each run of the effect has its own flag, so late pages of a former address can't replace the
    // current ones.
    let isWanted = true;
    start().then(
      (pages) => isWanted && show(pages),
      (error: unknown) => isWanted && fail(error),
    );
    return () => {
      isWanted = false;
    };
  }, [source.uri]);

  return <div ref={frame} role="document" aria-label={title} tabIndex={0} style={FILL} />;
}
