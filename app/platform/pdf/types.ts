/** A document that fills its parent, fitted to the width. */
export interface PdfProps {
  /** What a screen reader calls it. */
  title: string;
  source: { uri: string; headers?: Record<string, string> | undefined };
  onLoadComplete: () => void;
  onError: (error: unknown) => void;
}
