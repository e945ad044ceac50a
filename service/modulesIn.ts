import { readdir } from 'node:fs/promises';

/** The default exports of a folder's files, by file name. Nobody keeps a list of them. */
export async function modulesIn<Export>(folder: URL): Promise<[string, Export][]> {
  const names = (await readdir(folder))
    .filter((name) => name.endsWith('.ts') && !name.endsWith('.test.ts'))
    .sort();
  return Promise.all(
    names.map(async (name): Promise<[string, Export]> => {
      const module = (await import(new URL(name, folder).href)) as { default?: Export };
      if (!module.default) throw new Error(`${name} has no default export`);
      return [name, module.default];
    }),
  );
}
