/** A PDF document that fills its parent. Its pages are as wide as the parent. */
export interface PdfProps {
  /** The document's name for screen readers. */
  title: string;
  source: { uri: string; headers?: Record<string, string> | undefined };
  onLoadComplete: () => void;
  onError: (error: unknown) => void;
}
