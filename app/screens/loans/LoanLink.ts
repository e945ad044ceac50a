/** A page or document that a screen of the loan application opens. */
export interface LoanLink {
  uri: string;
  isPdf?: boolean;
  filename?: string;
  injectedJavaScriptBeforeContentLoaded?: string;
}
