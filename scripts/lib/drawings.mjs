/*
 * Generates TypeScript source below a target folder: component files, a browser and an Android
 * table for each group, and one module that merges the tables. All of them go through the inner
 * `write`, which formats the text and records the file's name. The cleanup at the end deletes
 * whatever was not recorded, so it has to run after the last write.
 */
import { mkdirSync, readdirSync, rmSync, writeFileSync } from 'node:fs';
import path from 'node:path';
import prettier from 'prettier';
import { root } from './tools.mjs';

/**
 * Turns `arrow_left` into `ArrowLeft`. An underscore before a digit stays, so `card_2` becomes
 * `Card_2`.
 */
const componentName = (name) =>
  name.replace(/(?:^|_)([a-z])/g, (_match, letter) => letter.toUpperCase());

const sorted = (names) =>
  names.toSorted((a, b) => a.localeCompare(b, 'en', { sensitivity: 'base' }));

/**
 * Writes a module for each drawing, and a table for each group of drawings. A drawing loads when it
 * is first rendered. In the browser, the `first` drawings already load with the app.
 */
export async function writeModules({ folder, groups, first, baseName, header, body, props }) {
  const target = path.join(root, folder);
  const options = await prettier.resolveConfig(path.join(root, 'package.json'));
  const written = new Set();

  async function write(file, text) {
    const content = await prettier.format(text, { ...options, parser: 'typescript' });
    mkdirSync(path.dirname(path.join(target, file)), { recursive: true });
    writeFileSync(path.join(target, file), content);
    // Records the name without its folder, because the cleanup compares it with the bare names
    // from `readdirSync`.
    written.add(path.basename(file));
  }

  for (const [group, drawings] of Object.entries(groups)) {
    const names = Object.keys(drawings);
    for (const name of names) {
      const component = componentName(name);
      // `body` has to return the source of an expression, because its text lands directly after
      // the equals sign.
      const code = `${header}\n\nexport const ${component} = ${body(component, drawings[name])};\n`;
      await write(path.join('drawings', `${component}.ts`), code);
    }

    // The keys keep the drawings' original names, as in `arrow_left: ArrowLeft`.
    const table = (imports, entry) =>
      `${imports.join('\n')}\n\nexport const ${group} = {\n${names
        .map((name) => `${name}: ${entry(name, componentName(name))},\n`)
        .join('')}};\n`;
    const drawOnDemand = "import { drawOnDemand } from '~/component-library/icons/drawOnDemand';";
    const early = names.filter((name) => first.includes(name));
    const earlyImports = sorted(early.map(componentName)).map(
      (component) => `import { ${component} } from '../drawings/${component}';`,
    );

    // If one of three drawings is in `first`, the table imports that one statically and wraps the
    // other two. If all are, it needs no import of `drawOnDemand`.
    await write(
      path.join('groups', `${group}.web.ts`),
      table(
        [...(early.length < names.length ? [drawOnDemand] : []), ...earlyImports],
        (name, component) =>
          early.includes(name)
            ? component
            : `drawOnDemand(async () => (await import('../drawings/${component}')).${component})`,
      ),
    );
    // Here `first` has no effect: every drawing waits for its `require`, which is synchronous,
    // unlike the browser's `import()`.
    await write(
      path.join('groups', `${group}.android.ts`),
      table(
        [drawOnDemand, ...(props ? [`import type { ${props.type} } from '${props.from}';`] : [])],
        (_name, component) =>
          `drawOnDemand${props ? `<${props.type}>` : ''}(() => require('../drawings/${component}').${component})`,
      ),
    );
  }

  const groupNames = Object.keys(groups);
  // The import paths omit `.web` and `.android`, so that the bundler picks the platform's table.
  // If two groups share a name, the later group wins.
  await write(
    `${baseName}.ts`,
    `${groupNames.map((group) => `import { ${group} } from './groups/${group}';`).join('\n')}

export const ${baseName} = {\n${groupNames.map((group) => `...${group},`).join('\n')}\n};\n`,
  );

  for (const subfolder of ['drawings', 'groups']) {
    for (const file of readdirSync(path.join(target, subfolder))) {
      if (!written.has(file)) rmSync(path.join(target, subfolder, file));
    }
  }
}
