/**
 * The props of `Pdf`. The component fills its parent, and shows each page of the document in full
 * width.
 */
export interface PdfProps {
  /** The document's name for screen readers. */
  title: string;
  source: { uri: string; headers?: Record<string, string> | undefined };
  onLoadComplete: () => void;
  onError: (error: unknown) => void;
}
