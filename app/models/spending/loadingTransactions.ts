const inMonth = (month: string, amounts: number[]) =>
  amounts.map((amount, index) => ({
    __typename: 'TransactionHistory',
    date: `${month}-${String(index + 1).padStart(2, '0')}`,
    amount,
  }));

// Sample data that gives a chart its shape while it loads. Never show these amounts as text,
// because they are not the user’s.

export const loadingCurrentTransactions = inMonth(
  '2021-06',
  [
    8768, 17735, 281201, 5417, 0, 13322, 16385, -1598, 9426, 0, 0, 2100, 4574, 3105, 15916, 2670,
    4352, 1861, 7204, 9328, 68910, 18476, 4684, 1199, 0, 0, 0, 0, 0, 0,
  ],
);

export const loadingPreviousTransactions = inMonth(
  '2021-05',
  [
    12633, 32605, 285831, 38886, 6487, 0, -69, 2207, 6593, 3366, 5430, 5165, 1143, 0, 5083, 5868,
    18629, 56460, 6885, 6059, 30050, 2099, 15445, 12995, 3058, 17930, 2504, 9509, 4525, 634, 8235,
  ],
);
