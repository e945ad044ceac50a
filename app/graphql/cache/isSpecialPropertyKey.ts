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
 * Whether debuggers, serializers or test runners look up this name in every object.
 * `createLookupTable` computes no value for such a name.
 */
export const isSpecialPropertyKey = (name: string): boolean => SPECIAL.has(name);
