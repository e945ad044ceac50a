/** A page or a document that a screen of the application opens. */
export interface LoanLink {
  uri: string;
  isPdf?: boolean;
  filename?: string;
  injectedJavaScriptBeforeContentLoaded?: string;
}
