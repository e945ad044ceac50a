/** The open account book, in a box of 160 by 160. */
export const MARK =
  'M12 30C40 30 66 42 80 62C94 42 120 30 148 30V106C120 106 94 118 80 138C66 118 40 106 12 106Z';
