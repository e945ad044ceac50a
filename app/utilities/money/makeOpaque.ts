declare const opaque: unique symbol;

/**
 * Lets the compiler distinguish values of the same basic type. For example, a plain number is not
 * accepted as `Money`.
 */
export type Opaque<Value, Name extends string> = Value & {
  readonly [opaque]: { name: Name; value: Value };
};

type AnyOpaque = { readonly [opaque]: { value: unknown } };

/**
 * Marks a value as a `Type` such as `Money`, but only for the compiler. The value itself does not
 * change.
 */
export const makeOpaque = <Type extends AnyOpaque>(value: Type[typeof opaque]['value']): Type =>
  value as Type;
