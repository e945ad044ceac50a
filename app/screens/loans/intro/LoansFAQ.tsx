/*
 * Lists common questions below a heading row. Each question holds its own open state, so opening
 * one leaves the others as they are.
 */
import { useState } from 'react';
import { Box, ContentRow, ContentRowExpandable, Text } from '~/component-library';

/**
 * The order here is the order on the screen, because `Object.entries` keeps the insertion order of
 * such keys. The question is also the React key.
 */
const ANSWERS = {
  'How much can I borrow?':
    'Loans range from $2,000 to $45,000. Your amount depends on your credit score, your state’s rules and your overall financial profile.',
  'Will checking my rate affect my credit score?':
    'No. Checking your rate uses a soft inquiry. A hard pull follows only if you move forward with a loan.',
  'How fast can I get the money?':
    'The same day, if your application is completed and approved before 4 pm ET on a weekday. Otherwise it usually arrives by the next business day.',
  'How are my terms and rates determined?':
    'By your income and financial profile, including your credit score, debt-to-income ratio, number of credit inquiries and other factors.',
  'Can I apply with a co-signer?': 'No. Loans are made to individual applicants only.',
};

function Question({ text, answer }: { text: string; answer: string }) {
  // Mirrors the state of the row just to place the dividing line. A closed row draws its own
  // border; an open one drops it, and the box around the answer draws the line below the answer
  // instead.
  const [isOpen, setIsOpen] = useState(false);
  return (
    <ContentRowExpandable
      label={{ text, numberOfLines: 2 }}
      border={!isOpen}
      onToggleOpen={setIsOpen}
    >
      <Box ph={3} pb={2} bb={1} borderColor="qz-color-border-default">
        <Text.ParagraphRegular>{answer}</Text.ParagraphRegular>
      </Box>
    </ContentRowExpandable>
  );
}

export const LoansFAQ = () => (
  <Box pv={2}>
    <ContentRow label={{ text: 'Frequently Asked Questions', weight: 'medium' }} icon="book" />
    {Object.entries(ANSWERS).map(([text, answer]) => (
      <Question key={text} text={text} answer={answer} />
    ))}
  </Box>
);
