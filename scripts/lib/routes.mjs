import { readFileSync, readdirSync } from 'node:fs';
import path from 'node:path';
import { root } from './tools.mjs';

const read = (file) => readFileSync(path.join(root, file), 'utf8');

export const allRoutes = () =>
  [...read('app/navigation/helpers/Route.ts').matchAll(/^ {2}(\w+) = '\1',$/gm)].map(
    ([, name]) => name,
  );

// A screen is built once a feature names its loader, or a navigator its component.
const LOADER = /\[Route\.(\w+)\]:/g;
const COMPONENTS = [
  /name=\{Route\.(\w+)\}/g,
  /\bstep\(\s*Route\.(\w+)/g,
  /route: Route\.(\w+),\s+component: [A-Z]/g,
];

// The one navigator that a screen draws inside itself.
const FILTER_AND_SORT =
  '../../screens/Transactions/filterSort/useTransactionsListFilterSortNavigator.tsx';

const REGISTRIES = 'app/navigation/navigators';

function routesIn(file) {
  const text = read(path.join(REGISTRIES, file));
  const patterns = file.startsWith('features') ? [LOADER] : COMPONENTS;
  return patterns.flatMap((pattern) => [...text.matchAll(pattern)].map(([, route]) => route));
}

/** @returns {Set<string>} */
export const builtRoutes = () =>
  new Set(
    readdirSync(path.join(root, REGISTRIES), { recursive: true })
      .filter((file) => /\.tsx?$/.test(file) && !/\.test\./.test(file))
      .concat(FILTER_AND_SORT)
      .flatMap(routesIn),
  );
