import { cp } from 'node:fs/promises';
import path from 'node:path';
import { root } from './tools.mjs';

const FILES = {
  'legacy/build/pdf.min.mjs': 'pdf.js',
  'legacy/build/pdf.worker.min.mjs': 'pdf.worker.js',
  standard_fonts: 'fonts',
};

/**
 * Copies the PDF reader into the build. It is already bundled and starts its own worker, so the
 * bundler leaves it out.
 */
export async function copyPdfReader(webFolder) {
  for (const [source, target] of Object.entries(FILES)) {
    // On Windows, `cpSync` ends Node without a message if the path contains an umlaut.
    await cp(
      path.join(root, 'node_modules/pdfjs-dist', source),
      path.resolve(root, webFolder, 'pdf-reader', target),
      { recursive: true },
    );
  }
}
