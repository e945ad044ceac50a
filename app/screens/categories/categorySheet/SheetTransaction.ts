/**
 * The transaction whose category the user changes in the sheet. The screen that opens the sheet
 * passes this data.
 */
export interface SheetTransaction {
  id: string;
  name: string;
  /** In cents. */
  amount: number;
  date: string;
  category: { label: string; iconKey: string; color: string } | null;
}
