/*
 * Imports every file in the tables folder in parallel and pairs its `tour` export with the file
 * name without its extension, so `accounts.ts` becomes the table `accounts`.
 */
import { readdirSync } from 'node:fs';
import path from 'node:path';
import { pathToFileURL } from 'node:url';
import type { Stop } from './Stop.ts';

const folder = path.join(import.meta.dirname, 'tables');

export interface Table {
  name: string;
  stops: Record<string, Stop>;
}

export const readTables = (): Promise<Table[]> =>
  Promise.all(
    readdirSync(folder).map(async (file) => {
      const table = (await import(pathToFileURL(path.join(folder, file)).href)) as {
        tour: Table['stops'];
      };
      return { name: path.parse(file).name, stops: table.tour };
    }),
  );
