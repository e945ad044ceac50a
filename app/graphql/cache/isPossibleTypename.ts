import { getPossibleTypesConfig } from './getPossibleTypesConfig';

let members: Set<string> | undefined;

/**
 * Returns whether an object type belongs to an interface or union. The interface `Node` does not
 * count, because nearly every type implements it.
 */
export function isPossibleTypename(typename: string): boolean {
  members ??= new Set(
    Object.entries(getPossibleTypesConfig()).flatMap(([name, types]) =>
      name === 'Node' ? [] : types,
    ),
  );
  return members.has(typename);
}
