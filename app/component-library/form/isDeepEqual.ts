import { isValidElement } from 'react';

const isPlain = (value: object) => {
  const prototype: unknown = Object.getPrototypeOf(value);
  return prototype === Object.prototype || prototype === null || Array.isArray(value);
};

/**
 * Compares plain objects, arrays and React elements by their content, and everything else by
 * identity.
 */
export function isDeepEqual(one: unknown, other: unknown): boolean {
  if (Object.is(one, other)) return true;
  if (typeof one !== 'object' || typeof other !== 'object' || !one || !other) return false;
  if (isValidElement(one) || isValidElement(other)) {
    // Compares only the fields that affect what an element shows. Elements also contain other data,
    // such as the component that created them.
    return (
      isValidElement(one) &&
      isValidElement(other) &&
      one.type === other.type &&
      one.key === other.key &&
      isDeepEqual(one.props, other.props)
    );
  }
  if (!isPlain(one) || !isPlain(other) || Array.isArray(one) !== Array.isArray(other)) return false;
  const keys = Object.keys(one);
  return (
    keys.length === Object.keys(other).length &&
    keys.every(
      (key) =>
        Object.hasOwn(other, key) &&
        isDeepEqual(one[key as keyof typeof one], other[key as keyof typeof other]),
    )
  );
}
