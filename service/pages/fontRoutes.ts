import { readFile } from 'node:fs/promises';
import type { Route } from '../service.ts';
import { lookUp } from '../support/lookUp.ts';

const FONTS: Record<string, string> = {
  'inter-regular.ttf': '@expo-google-fonts/inter/400Regular/Inter_400Regular.ttf',
  'inter-medium.ttf': '@expo-google-fonts/inter/500Medium/Inter_500Medium.ttf',
  'newsreader-medium.ttf': '@expo-google-fonts/newsreader/500Medium/Newsreader_500Medium.ttf',
};

/** Only the hosted pages load fonts from here, because the app contains its own copies. */
const routes: Route[] = [
  {
    method: 'GET',
    path: '/static/fonts/:name',
    async handler({ params }) {
      const file = lookUp(FONTS, params['name'] ?? '');
      if (!file) return { status: 404 };
      return {
        headers: {
          'content-type': 'font/ttf',
          'cache-control': 'public, max-age=31536000',
          // Partners' pages are sandboxed and have no origin, so every origin must be allowed.
          'access-control-allow-origin': '*',
        },
        body: await readFile(new URL(import.meta.resolve(file))),
      };
    },
  },
];

export default routes;
