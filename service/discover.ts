import { readdirSync } from 'node:fs';
import { createRequire } from 'node:module';
import { join } from 'node:path';

export interface Found<Export> {
  /** The name of the domain's folder, such as `budget`. */
  domain: string;
  /** The path inside `service/`, for error messages. */
  file: string;
  path: string;
  value: Export;
}

// Domains load with `require`, when `discover` first needs them. If they loaded earlier or
// asynchronously, they could not import modules that call `discover`.
const load = createRequire(import.meta.url);
const root = import.meta.dirname;

function domainFolders(): string[] {
  const domains = readdirSync(join(root, 'domains'), { withFileTypes: true })
    .filter((entry) => entry.isDirectory())
    .map(({ name }) => `domains/${name}`);
  return ['auth', 'banks', 'pages', ...domains.sort()];
}

const known = new Map<string, Found<unknown>[]>();

/**
 * Returns the default exports of one kind of file in all domains, so that nobody has to list them.
 * The kind `resolvers` includes `resolvers.ts` and all files whose names end in `Resolvers.ts`.
 */
export function discover<Export>(kind: string): Found<Export>[] {
  if (!known.has(kind)) {
    const ending = `${kind[0]!.toUpperCase()}${kind.slice(1)}.ts`;
    const found = domainFolders().flatMap((folder) =>
      readdirSync(join(root, folder))
        .filter((name) => name === `${kind}.ts` || name.endsWith(ending))
        .sort()
        .map((name) => {
          const file = `${folder}/${name}`;
          const path = join(root, file);
          const value = (load(path) as { default?: unknown }).default;
          if (!value) throw new Error(`${file} needs a default export, or another name`);
          return { domain: folder.replace('domains/', ''), file, path, value };
        }),
    );
    known.set(kind, found);
  }
  return known.get(kind) as Found<Export>[];
}

/** Merges the named entries of all domains. Throws if two files have an entry of the same name. */
export function joinByName<Export, Entry>(
  found: Found<Export>[],
  entriesOf: (value: Export) => Record<string, Entry> | undefined,
): Map<string, Entry> {
  const entries = new Map<string, Entry>();
  const owners = new Map<string, string>();
  for (const { file, value } of found) {
    for (const [name, entry] of Object.entries(entriesOf(value) ?? {})) {
      if (owners.has(name)) throw new Error(`${file}: ${name} is already in ${owners.get(name)}`);
      owners.set(name, file);
      entries.set(name, entry);
    }
  }
  return entries;
}

/** Sorts the exports, so that each one follows those of the domains in its `after` list. */
export function inOrder<Export extends { after?: string[] }>(
  found: Found<Export>[],
): Found<Export>[] {
  const ordered = new Set<Found<Export>>();
  const place = (entry: Found<Export>, waiting: Found<Export>[]) => {
    if (waiting.includes(entry)) throw new Error(`${entry.file} waits for itself by "after"`);
    for (const name of entry.value.after ?? []) {
      const earlier = found.filter(({ domain }) => domain === name);
      if (earlier.length === 0)
        throw new Error(`${entry.file} waits for ${name}, which isn't there`);
      for (const one of earlier) place(one, [...waiting, entry]);
    }
    ordered.add(entry);
  };
  for (const entry of found) place(entry, []);
  return [...ordered];
}
