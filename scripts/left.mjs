// Lists the routes that still open the Unbuilt screen.
import { allRoutes, builtRoutes } from './lib/routes.mjs';

const routes = allRoutes();
const built = builtRoutes();
const left = routes.filter((route) => !built.has(route));
for (const route of left) console.log(route);
console.log(`${left.length} of ${routes.length} screens are left to build`);
