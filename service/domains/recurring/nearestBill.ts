export interface Company {
  service: string | null;
  names: (string | null | undefined)[];
}

export interface Bill {
  company: Company;
  price: number;
}

/** "Verizon" is Verizon Wireless. */
const isSameName = (one: string, other: string): boolean =>
  one === other || one.startsWith(`${other} `) || other.startsWith(`${one} `);

const clean = ({ names }: Company): string[] =>
  names.flatMap((name) => name?.trim().toLowerCase() || []);

/** Who typed a name has chosen no service, and some companies are none of those that we know. */
export function isSameCompany(one: Company, other: Company): boolean {
  if (one.service && other.service) return one.service === other.service;
  return clean(one).some((name) => clean(other).some((known) => isSameName(name, known)));
}

/** Of the bills of the same company, the nearest in price, however far it is. */
export const nearestBill = <Known extends Bill>(
  known: Known[],
  { company, price }: Bill,
): Known | undefined =>
  known
    .filter((bill) => isSameCompany(bill.company, company))
    .sort((one, other) => Math.abs(one.price - price) - Math.abs(other.price - price))[0];
