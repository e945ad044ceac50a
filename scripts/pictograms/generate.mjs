/**
 * Writes a module for each pictogram in `pictograms.mjs`:
 * `npx node scripts/pictograms/generate.mjs`.
 */
import { writeModules } from '../lib/drawings.mjs';
import { Picture } from './Picture.mjs';
import { groups } from './pictograms.mjs';

await writeModules({
  folder: 'app/component-library/pictograms/generated',
  groups,
  // Loads this picture with the app, because the page for a missing connection shows it. Without a
  // connection, the browser could not load it later.
  first: ['networkError'],
  baseName: 'pictograms',
  header: "import { createPictogram } from '~/component-library/pictograms/createPictogram';",
  body: (component, draw) =>
    `createPictogram('${component}', ${JSON.stringify(draw(new Picture()).layers())})`,
});
