const { readFileSync } = require('node:fs');
const path = require('node:path');

const LIBRARY = '~/component-library';
const index = path.resolve(__dirname, '../../app/component-library/index.ts');

/** The file of each component that the component library's index exports. */
const files = new Map();

function fileOf(component) {
  // Reads the index again for an unknown name, because the index may change while the development
  // server runs.
  if (!files.has(component)) {
    const exports = readFileSync(index, 'utf8').matchAll(/\{([^}]+)\} from '\.(.+)'/g);
    for (const [, names, file] of exports) {
      for (const name of names.split(',')) files.set(name.trim(), `${LIBRARY}${file}`);
    }
  }
  return files.get(component);
}

/**
 * Lets imports from the component library load the component's own file. Otherwise, the library's
 * index file would run every component at the start of the app.
 */
module.exports = ({ types: t }) => ({
  visitor: {
    ImportDeclaration(declaration) {
      const { source, specifiers, importKind } = declaration.node;
      if (source.value !== LIBRARY || importKind === 'type') return;
      declaration.replaceWithMultiple(
        specifiers
          .filter((specifier) => specifier.importKind !== 'type')
          .map((specifier) =>
            t.importDeclaration([specifier], t.stringLiteral(fileOf(specifier.imported.name))),
          ),
      );
    },
  },
});
