/**
 * Words a count of uploaded statements, with `No` for 0 and the singular for exactly 1.
 */
export const describeStatements = (count: number): string =>
  `${count || 'No'} ${count === 1 ? 'Statement' : 'Statements'} Uploaded`;
