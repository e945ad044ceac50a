// Lists the routes that still open the Unbuilt screen.
import { allRoutes, builtRoutes } from './lib/routes.mjs';

// A name under which a part of another screen reports itself.
const ONLY_TRACKED = ['CreditScoreEnroll_Intro'];

const routes = allRoutes().filter((route) => !ONLY_TRACKED.includes(route));
const built = builtRoutes();
const left = routes.filter((route) => !built.has(route));
for (const route of left) console.log(route);
console.log(`${left.length} of ${routes.length} screens are left to build`);
