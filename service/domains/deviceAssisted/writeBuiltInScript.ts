/*
 * Overwrites the app's JSON file with the current SCRIPT; run it after each change to the script.
 */
import { writeFileSync } from 'node:fs';
import { SCRIPT, SERVICE_SLUG } from './script.ts';

writeFileSync(
  new URL('../../../app/screens/cancellation/device/builtInScripts.json', import.meta.url),
  `${JSON.stringify({ [SERVICE_SLUG]: SCRIPT }, null, 2)}\n`,
);
