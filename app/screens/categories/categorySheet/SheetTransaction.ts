/** The data about the transaction that the opening screen passes to the sheet. */
export interface SheetTransaction {
  id: string;
  name: string;
  /** In cents. */
  amount: number;
  date: string;
  category: { label: string; iconKey: string; color: string } | null;
}
