declare const opaque: unique symbol;

/** A value that the compiler keeps apart from others of the same kind. */
export type Opaque<Value, Name extends string> = Value & {
  readonly [opaque]: { name: Name; value: Value };
};

type AnyOpaque = { readonly [opaque]: { value: unknown } };

/** Gives a value its own type; the value stays what it is. */
export const makeOpaque = <Type extends AnyOpaque>(value: Type[typeof opaque]['value']): Type =>
  value as Type;
