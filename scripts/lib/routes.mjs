import { readFileSync, readdirSync } from 'node:fs';
import path from 'node:path';
import { root } from './tools.mjs';

const read = (file) => readFileSync(path.join(root, file), 'utf8');

export const allRoutes = () =>
  [...read('app/navigation/helpers/Route.ts').matchAll(/^ {2}(\w+) = '\1',$/gm)].map(
    ([, name]) => name,
  );

// Finds the routes in the files of the folder `features`. Skips lines that are indented by more
// than two spaces, because they only declare a route's parameters.
const LOADER = /^ {2}\[Route\.(\w+)\]:/gm;
const COMPONENTS = [
  /name=\{Route\.(\w+)\}/g,
  /\bstep\(\s*Route\.(\w+)/g,
  /route: Route\.(\w+),\s+component: [A-Z]/g,
];

// Finds the routes of the tabs in `TABS_IN_SCREENS`. Each tab has its own content, so it counts as
// a screen.
const TABS = /\b(?:route: |name=\{)Route\.(\w+)/g;
const TABS_IN_SCREENS = [
  '../../screens/settings/organize/CategoriesAndTransactionRulesNavigator.tsx',
  '../../screens/transactions/filterSort/useTransactionsListFilterSortNavigator.tsx',
];

const REGISTRIES = 'app/navigation/navigators';

function patternsOf(file) {
  if (TABS_IN_SCREENS.includes(file)) return [TABS];
  return file.startsWith('features') ? [LOADER] : COMPONENTS;
}

function routesIn(file) {
  const text = read(path.join(REGISTRIES, file));
  return patternsOf(file).flatMap((pattern) =>
    [...text.matchAll(pattern)].map(([, route]) => route),
  );
}

const navigatorFiles = () =>
  readdirSync(path.join(root, REGISTRIES), { recursive: true }).filter(
    (file) => /\.tsx?$/.test(file) && !/\.test\./.test(file),
  );

/** @returns {Set<string>} */
export const builtRoutes = () =>
  new Set(navigatorFiles().concat(TABS_IN_SCREENS).flatMap(routesIn));

/**
 * Finds modals and pages of the home stack that are missing from every navigator, and returns their
 * routes. The app cannot open these routes.
 */
export function unframedRoutes() {
  const stacks = navigatorFiles()
    .filter((file) => !file.startsWith('features'))
    .map((file) => read(path.join(REGISTRIES, file)));
  const framed = new Set(
    stacks.flatMap((text) => [...text.matchAll(/\bRoute\.(\w+)/g)].map(([, route]) => route)),
  );
  return allRoutes().filter((route) => /^(AppModal|HomeStack)_/.test(route) && !framed.has(route));
}
