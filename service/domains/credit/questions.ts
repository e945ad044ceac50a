/*
 * Builds the multiple-choice questions that check a user's identity against their credit file.
 * `askNewSet` collects the known facts, lets `ask` turn three topics into questions, and stores
 * them with their right answers in the subscription row. `openQuestions` reads them back from
 * there, and `showQuestions` prepares them for the client. The stored `sets_asked` counter decides
 * which topics come next, so it must grow with each set.
 */
import { randomBytes, randomInt } from 'node:crypto';
import type { ServiceContext } from '../../context.ts';
import { type Address, creditFileOf, type FileAccount } from './creditFile.ts';
import { type SubscriptionRow, subscriptionOf, updateSubscription } from './subscription.ts';

/**
 * With five topics, the first set uses topics 0, 1 and 2, the second 3, 4 and 0, and the third 1,
 * 2 and 3.
 */
const QUESTIONS_IN_A_SET = 3;
const NONE = 'None of the above';

export interface Question {
  id: number;
  type: string;
  text: string;
  choices: { id: string; text: string }[];
  /**
   * Holds the `id` of the right choice, not its text or position.
   */
  rightChoice: string;
}

interface Known {
  cards: FileAccount[];
  loans: FileAccount[];
  address: Address;
}

interface Topic {
  type: string;
  text: string;
  /** Returns all right answers. If there are none, "None of the above" is right. */
  truths(known: Known): string[];
  /**
   * Wrong answers to choose from. `ask` first removes those that happen to be true for the user.
   */
  decoys: string[];
}

const LENDERS = [
  'ASHFORD TRUST',
  'BRIARWOOD FINANCIAL',
  'CANYON RIDGE BANK',
  'DUNMORE LENDING',
  'ELKHORN SAVINGS',
  'FOXGLOVE CREDIT',
];

const TOPICS: Topic[] = [
  {
    type: 'CreditCard',
    text: 'With which of these lenders have you had a credit card?',
    truths: ({ cards }) => cards.map(({ lender }) => lender),
    decoys: LENDERS,
  },
  {
    type: 'Loan',
    text: 'Which of these lenders has given you a loan?',
    truths: ({ loans }) => loans.map(({ lender }) => lender),
    decoys: LENDERS,
  },
  {
    type: 'Street',
    text: 'On which of these streets have you lived?',
    // Drops the house number and uses capitals like the decoys, so that "418 Larkspur Ln" becomes
    // "LARKSPUR LN". Otherwise the format would give the answer away, and a matching decoy would
    // not be filtered out.
    truths: ({ address }) => [address.address_line.replace(/^\d+\s+/, '').toUpperCase()],
    decoys: [
      'ALDER CT',
      'BAYBERRY LN',
      'CEDAR HOLLOW RD',
      'DOGWOOD DR',
      'EAGLE PASS',
      'FERNWOOD AVE',
    ],
  },
  {
    type: 'CardNumber',
    text: 'Which of these are the last four digits of one of your credit cards?',
    // Empty digits are dropped, because `ask` could neither offer an empty text nor find it among
    // the choices.
    truths: ({ cards }) => cards.map(({ digits }) => digits).filter(Boolean),
    decoys: ['0358', '3916', '4472', '6083', '7729', '8164'],
  },
  {
    type: 'City',
    text: 'In which of these cities have you lived?',
    truths: ({ address }) => [address.city.toUpperCase()],
    decoys: ['BOISE', 'DAYTON', 'EUGENE', 'MACON', 'TULSA', 'YUMA'],
  },
];

/**
 * Gives each item a random sort key, so the input array keeps its order.
 */
const shuffled = <Item>(items: Item[]): Item[] =>
  items
    .map((item) => ({ item, place: randomInt(2 ** 30) }))
    .sort((a, b) => a.place - b.place)
    .map(({ item }) => item);

function ask({ type, text, decoys, ...topic }: Topic, known: Known): Question {
  const truths = topic.truths(known);
  const [truth] = shuffled(truths);
  // Removes every truth, not just the chosen one. A user with two cards would otherwise see two
  // right answers.
  const wrong = shuffled(decoys.filter((decoy) => !truths.includes(decoy)));
  // The truth goes first so that it survives the cut to four, and is then shuffled among three
  // decoys. Without a truth, four decoys remain and the last choice is right.
  const texts = [...shuffled((truth ? [truth, ...wrong] : wrong).slice(0, 4)), NONE];
  const choices = texts.map((choice) => ({ id: randomBytes(6).toString('hex'), text: choice }));
  const rightChoice = choices[texts.indexOf(truth ?? NONE)]!.id;
  return { id: randomInt(1000, 1_000_000), type, text, choices, rightChoice };
}

/**
 * Replaces the open questions with new ones about the next topics in `TOPICS`. After the last
 * topic, continues with the first one.
 */
export function askNewSet(context: ServiceContext): Question[] {
  // Needs a saved address, because two of the topics read it.
  const { sets_asked: setsAsked, address } = subscriptionOf(context);
  const { accounts } = creditFileOf(context);
  const known = {
    cards: accounts.filter(({ classification }) => classification === 'REVOLVING'),
    loans: accounts.filter(({ classification }) =>
      ['INSTALLMENT', 'REAL ESTATE'].includes(classification),
    ),
    address: JSON.parse(address!) as Address,
  };
  const questions = Array.from({ length: QUESTIONS_IN_A_SET }, (_, place) =>
    ask(TOPICS[(setsAsked * QUESTIONS_IN_A_SET + place) % TOPICS.length]!, known),
  );
  // Stores the questions and the higher counter in one write, so a repeated call moves on to other
  // topics.
  updateSubscription(context, { questions: JSON.stringify(questions), sets_asked: setsAsked + 1 });
  return questions;
}

export const openQuestions = ({ questions }: SubscriptionRow) =>
  JSON.parse(questions ?? '[]') as Question[];

/** Formats questions for the user, without revealing the right answers. */
export const showQuestions = (questions: Question[]) =>
  questions.map(({ id, type, text, choices }, index) => ({
    questionId: id,
    questionNumber: index + 1,
    questionType: type,
    question: text,
    answerOption: choices.map((choice, place) => ({
      answerNumber: String(place + 1),
      answer: choice.text,
      answerChoiceId: choice.id,
    })),
  }));
