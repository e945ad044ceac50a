import crypto from 'node:crypto';
import { syncBuiltinESMExports } from 'node:module';

const { scryptSync } = crypto;
const keys = new Map<string, ReturnType<typeof scryptSync>>();

/**
 * Caches derived keys. The tests often sign in with the same password, whose key takes a tenth of a
 * second to derive.
 */
crypto.scryptSync = (...given) => {
  const id = JSON.stringify(given);
  const key = keys.get(id) ?? scryptSync(...given);
  keys.set(id, key);
  return key;
};
syncBuiltinESMExports();
