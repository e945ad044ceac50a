/** Writes one module per pictogram from pictograms.mjs: `npx node scripts/pictograms/generate.mjs`. */
import { writeModules } from '../lib/drawings.mjs';
import { Picture } from './Picture.mjs';
import { groups } from './pictograms.mjs';

await writeModules({
  folder: 'app/component-library/pictograms/generated',
  groups,
  // Loads this picture with the app. The page that reports a missing connection shows it, and could
  // not fetch it then.
  first: ['networkError'],
  baseName: 'pictograms',
  header: "import { createPictogram } from '~/component-library/pictograms/createPictogram';",
  body: (component, draw) =>
    `createPictogram('${component}', ${JSON.stringify(draw(new Picture()).layers())})`,
});
