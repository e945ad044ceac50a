declare const opaque: unique symbol;

/** A value that the compiler distinguishes from other values of the same basic type. */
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
