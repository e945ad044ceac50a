import { fetchText, type JsxAST, parse } from 'react-native-svg';

const MAX_DRAWINGS = 300;

const loaded = new Map<string, JsxAST>();
const loading = new Map<string, Promise<JsxAST>>();

/** Returns the SVG if it was loaded before, so that it can be shown immediately. */
export const getLoadedDrawing = (uri: string): JsxAST | undefined => loaded.get(uri);

async function load(uri: string): Promise<JsxAST> {
  const markup = await fetchText(uri);
  const drawing = markup ? parse(markup) : null;
  if (!drawing) throw new Error('The answer holds no drawing');
  if (loaded.size >= MAX_DRAWINGS) loaded.clear();
  loaded.set(uri, drawing);
  return drawing;
}

/**
 * Fetches and parses an SVG only once, even if several logos use it. After a failure, the next call
 * tries again.
 */
export function loadDrawing(uri: string): Promise<JsxAST> {
  const known = loaded.get(uri);
  if (known) return Promise.resolve(known);
  let request = loading.get(uri);
  if (!request) {
    request = load(uri).finally(() => loading.delete(uri));
    loading.set(uri, request);
  }
  return request;
}
