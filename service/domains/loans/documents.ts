/**
 * Holds the texts of the lender's documents as plain data, with a title and sections that map each
 * heading to a paragraph. DOCUMENTS finds them by file name, and the test of the offer page
 * requests each of these names as a PDF. Headings are object keys, so a document can't use the
 * same heading twice, and sections keep the order in which they are written.
 */
export interface LenderDocument {
  title: string;
  sections: Record<string, string>;
}

/**
 * Two privacy notices use this object, so a change affects both. The statement that the Social
 * Security number and date of birth are not kept is backed by a test that searches all tables for
 * them.
 */
const SHARING = {
  'What is collected':
    'Your name, address, contact details, income and employment, and the purpose of the loan. Your Social Security number and date of birth are checked and not kept.',
  'Why it is used':
    'To process your application, service your loan, prevent fraud and comply with the law.',
  'Your choices':
    'You may ask what is held about you, have it corrected, and limit its use for marketing.',
};

/**
 * Exported by itself and also listed in DOCUMENTS as the same object. The 30 days must agree with
 * DAYS_VALID in leads.ts.
 */
export const TERMS_OF_USE: LenderDocument = {
  title: 'Terms of Use',
  sections: {
    'Who may apply':
      'Citizens and permanent residents of the United States who are at least 18 years old and live in a state where loans are offered.',
    Offers:
      'Prequalification doesn’t guarantee a loan. An offer is good for 30 days and depends on your details being verified.',
    'Opting out of marketing':
      'Reply STOP to any text, or use the link at the bottom of any email. This doesn’t affect your application.',
  },
};

/**
 * The keys are the last part of the documents' URLs, so renaming one breaks links to it. New
 * entries are tested without further work, because the test loops over this object.
 */
export const DOCUMENTS: Record<string, LenderDocument> = {
  'econsent.pdf': {
    title: 'Electronic Transactions and Disclosure Consent',
    sections: {
      'What you agree to':
        'You’ll receive notices, disclosures and agreements electronically, and your electronic signature counts the same as one on paper.',
      'What you need': 'An email address, and a device that can display and save PDF documents.',
      'Paper copies': 'You may ask for a paper copy of any document, free of charge.',
      Withdrawing: 'You may withdraw this consent at any time before a loan is made.',
    },
  },
  'bank-privacy-notice.pdf': { title: 'Privacy Notice of the Lending Bank', sections: SHARING },
  'credit-pull-authorization.pdf': {
    title: 'Credit Pull Authorization',
    sections: {
      'Checking your rate':
        'You allow a soft inquiry into your credit report. It does not affect your credit score.',
      'Taking a loan':
        'A hard inquiry, which may affect your score, follows only if you move forward with an offer.',
      'Credit freezes':
        'If your report is frozen, you’ll need to lift the freeze before we can process your application.',
    },
  },
  'privacy-notice.pdf': { title: 'Velmor Loans Privacy Notice', sections: SHARING },
  'terms-of-use.pdf': TERMS_OF_USE,
  'california-financial-privacy-notice.pdf': {
    title: 'California Financial Privacy Notice',
    sections: {
      'Your rights':
        'As a resident of California you may restrict the sharing of your personal and financial information with affiliated and outside companies.',
      'Making a choice':
        'You may do so at any time. Your choice stays in effect until you change it.',
    },
  },
};
