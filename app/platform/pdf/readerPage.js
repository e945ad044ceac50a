const { readFileSync, readdirSync } = require('node:fs');
const { stripTypeScriptTypes } = require('node:module');
const path = require('node:path');

const KIT = path.dirname(require.resolve('pdfjs-dist/package.json'));
const FONTS = path.join(KIT, 'standard_fonts');

const FONT = /\.(pfb|ttf)$/;

function readFonts() {
  const names = readdirSync(FONTS).filter((name) => FONT.test(name));
  return Object.fromEntries(
    names.map((name) => [name, readFileSync(path.join(FONTS, name), 'base64')]),
  );
}

const readKit = (name) => readFileSync(path.join(KIT, 'legacy/build', name), 'utf8');

const readDrawPages = () =>
  stripTypeScriptTypes(readFileSync(path.join(__dirname, 'drawPages.web.ts'), 'utf8'));

/**
 * Defines `showDocument`, to which the app passes a PDF as base64 text. The function sends back
 * "shown" or an error message.
 */
const SHOW = `
const toBytes = (text) => Uint8Array.from(atob(text), (letter) => letter.charCodeAt(0));

class Fonts {
  fetch = async ({ filename }) => toBytes(fonts[filename]);
}

window.showDocument = (text) =>
  drawPages(pdfjsLib, { data: toBytes(text), BinaryDataFactory: Fonts }).then(
    (pages) => {
      document.body.replaceChildren(...pages);
      ReactNativeWebView.postMessage('shown');
    },
    (error) => ReactNativeWebView.postMessage(String(error)),
  );`;

const script = (content) =>
  `<script type="module">${content.replaceAll('</script', '<\\/script')}</script>`;

/**
 * Returns the HTML of the page that renders PDFs. The page contains all its scripts and fonts, so
 * its security policy can forbid all requests.
 */
exports.readerPage = () => `<!doctype html>
<meta charset="utf-8">
<meta http-equiv="Content-Security-Policy" content="default-src 'none'; script-src 'unsafe-inline'; style-src 'unsafe-inline'">
<meta name="viewport" content="width=device-width, initial-scale=1, maximum-scale=5">
<style>body { margin: 0 }</style>
<body>
${script(readKit('pdf.worker.min.mjs'))}
${script(readKit('pdf.min.mjs'))}
${script(`${readDrawPages()}\nconst fonts = ${JSON.stringify(readFonts())};\n${SHOW}`)}`;
