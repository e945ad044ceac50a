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
 * Whether debuggers, serializers or test runners read a property with this name from any object. A
 * lookup table must not create an entry for it.
 */
export const isSpecialPropertyKey = (name: string): boolean => SPECIAL.has(name);
