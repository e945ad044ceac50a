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

/** Whether a name is one that debuggers, serializers and test runners read from any object. */
export const isSpecialPropertyKey = (name: string): boolean => SPECIAL.has(name);
