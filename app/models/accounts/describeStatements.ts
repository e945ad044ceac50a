/** How many monthly statements a connection has been filled with. */
export const describeStatements = (count: number): string =>
  `${count || 'No'} ${count === 1 ? 'Statement' : 'Statements'} Uploaded`;
