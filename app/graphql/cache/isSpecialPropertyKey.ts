const SPECIAL = new Set([
  'constructor',
  'prototype',
  'hasOwnProperty',
  'toString',
  'valueOf',
  'toJSON',
  'then',
  'inspect',
  'length',
  'nodeType',
  'tagName',
  'asymmetricMatch',
  'displayName',
  '$$typeof',
  '@@__IMMUTABLE_ITERABLE__@@',
  '@@__IMMUTABLE_RECORD__@@',
]);

/**
 * Returns whether debuggers, serializers or test runners look up this property in any object.
 * `createLookupTable` creates no entry for it, because the app does not need one.
 */
export const isSpecialPropertyKey = (name: string): boolean => SPECIAL.has(name);
