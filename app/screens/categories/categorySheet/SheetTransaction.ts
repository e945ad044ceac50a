/** The transaction as the sheet's opener holds it. */
export interface SheetTransaction {
  id: string;
  name: string;
  /** In cents. */
  amount: number;
  date: string;
  category: { label: string; iconKey: string; color: string } | null;
}
