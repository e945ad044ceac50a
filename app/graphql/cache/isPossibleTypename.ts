import { getPossibleTypesConfig } from './getPossibleTypesConfig';

let members: Set<string> | undefined;

/** Nearly every type is a `Node`, so that interface says nothing. */
export function isPossibleTypename(typename: string): boolean {
  members ??= new Set(
    Object.entries(getPossibleTypesConfig()).flatMap(([name, types]) =>
      name === 'Node' ? [] : types,
    ),
  );
  return members.has(typename);
}
