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
 * Returns whether debuggers, serializers or test runners look up this name in every object. For
 * such a name, `createLookupTable` does not compute a value.
 */
export const isSpecialPropertyKey = (name: string): boolean => SPECIAL.has(name);
