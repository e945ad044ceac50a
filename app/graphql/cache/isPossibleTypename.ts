import { getPossibleTypesConfig } from './getPossibleTypesConfig';

let members: Set<string> | undefined;

/**
 * Whether a type belongs to an interface or union. Ignores the interface `Node`, because nearly
 * every type has it.
 */
export function isPossibleTypename(typename: string): boolean {
  members ??= new Set(
    Object.entries(getPossibleTypesConfig()).flatMap(([name, types]) =>
      name === 'Node' ? [] : types,
    ),
  );
  return members.has(typename);
}
