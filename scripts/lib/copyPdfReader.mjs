import { cp } from 'node:fs/promises';
import path from 'node:path';
import { root } from './tools.mjs';

const FILES = {
  'legacy/build/pdf.min.mjs': 'pdf.js',
  'legacy/build/pdf.worker.min.mjs': 'pdf.worker.js',
  standard_fonts: 'fonts',
};

/**
 * Copies the PDF reader into the build, because the bundler does not include it. The app loads
 * these files when it shows a PDF.
 */
export async function copyPdfReader(webFolder) {
  for (const [source, target] of Object.entries(FILES)) {
    // Does not use `cpSync`. On Windows, it ends Node without a message if the path contains an
    // umlaut.
    await cp(
      path.join(root, 'node_modules/pdfjs-dist', source),
      path.resolve(root, webFolder, 'pdf-reader', target),
      { recursive: true },
    );
  }
}
