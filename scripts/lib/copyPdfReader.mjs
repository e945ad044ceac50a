import { cpSync } from 'node:fs';
import path from 'node:path';
import { root } from './tools.mjs';

/** The reader comes ready-made and starts a worker of its own, so it stays out of the bundler. */
export function copyPdfReader(webFolder) {
  for (const name of ['pdf', 'pdf.worker']) {
    cpSync(
      path.join(root, `node_modules/pdfjs-dist/legacy/build/${name}.min.mjs`),
      path.resolve(root, webFolder, `pdf-reader/${name}.js`),
    );
  }
}
