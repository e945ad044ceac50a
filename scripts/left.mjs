// Lists the routes that still open the Unbuilt screen.
import { readFileSync, readdirSync } from 'node:fs';
import path from 'node:path';
import { root } from './lib/tools.mjs';

const read = (file) => readFileSync(path.join(root, file), 'utf8');
const routes = [...read('app/navigation/helpers/Route.ts').matchAll(/^ {2}(\w+) = '\1',$/gm)].map(
  ([, name]) => name,
);

// A screen is built once a feature names its loader, or a navigator its component.
const NAMED = [
  /\[Route\.(\w+)\]:/g,
  /name=\{Route\.(\w+)\}/g,
  /route: Route\.(\w+), component: [A-Z]/g,
];

const registries = 'app/navigation/navigators';
const built = new Set(
  readdirSync(path.join(root, registries), { recursive: true })
    .filter((file) => /\.tsx?$/.test(file) && !/\.test\./.test(file))
    .flatMap((file) => {
      const text = read(path.join(registries, file));
      return NAMED.flatMap((pattern) => [...text.matchAll(pattern)].map(([, route]) => route));
    }),
);

const left = routes.filter((route) => !built.has(route));
for (const route of left) console.log(route);
console.log(`${left.length} of ${routes.length} screens are left to build`);
