/** The symbol of the brand, an open account book, as path data on a 160 × 160 grid. */
export const MARK =
  'M12 30C40 30 66 42 80 62C94 42 120 30 148 30V106C120 106 94 118 80 138C66 118 40 106 12 106Z';
