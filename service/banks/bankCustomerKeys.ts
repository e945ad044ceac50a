/** Builds ids from a bank customer's name, so that the same data always has the same ids. */
export interface BankCustomerKeys {
  account(key: string): string;
  masterAccount(institution: string): string;
  transaction(number: number | string): string;
}

export function bankCustomerKeys(name: string): BankCustomerKeys {
  return {
    account: (key) => `account_${name}_${key}`,
    masterAccount: (institution) => `connection_${name}_${institution}`,
    transaction: (number) => `transaction_${name}_${number}`,
  };
}
