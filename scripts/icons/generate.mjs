/** Writes a module for each icon in `names.mjs`: `npx node scripts/icons/generate.mjs`. */
import { writeModules } from '../lib/drawings.mjs';
import { drawingOf } from './drawingOf.mjs';
import { firstIcons, groups } from './names.mjs';

await writeModules({
  folder: 'app/component-library/icons/generated',
  groups,
  first: firstIcons,
  baseName: 'baseIcons',
  props: { type: 'DrawingProps', from: '~/component-library/icons/createDrawing' },
  header: "import { createDrawing } from '~/component-library/icons/createDrawing';",
  // Returns the code for one icon. For example, the source `['M4 6 L8 6']` gives the path `M4 6L8
  // 6`, because `drawingOf` joins the parts and drops spaces around letters.
  body: (component, source) => `createDrawing('${component}', '${drawingOf(source)}')`,
});
