/*
 * Builds a sentence from the criteria of a rule, as a list of parts of which some are highlighted.
 * The criteria are added in a fixed order: name, amount, amount range, accounts, date. Each one
 * starts with a capital letter if it is the first and with a connecting word if others precede it.
 * Parts carry their own spaces, so a caller only has to put them one after another.
 */
import type { TransactionRule_TransactionRuleFragment } from '~/models/transactionRules/TransactionRule.generated';
import { formatDate } from '~/utilities/dates/formatDate';
import { formatCurrency } from '~/utilities/money/formatCurrency';

type MatchRulesV1 = NonNullable<TransactionRule_TransactionRuleFragment['matchRules']['v1']>;

export type RuleCriteria = Partial<MatchRulesV1>;

export interface DescriptionPart {
  text: string;
  isHighlighted?: boolean;
}

const plain = (text: string): DescriptionPart => ({ text });
const strong = (text: string): DescriptionPart => ({ text, isHighlighted: true });
/**
 * Bounds can also hold strings such as 'Infinity', which give an empty text here.
 */
const money = (amount: unknown): string =>
  typeof amount === 'number' ? formatCurrency({ amount }) : '';

/**
 * A service counts as an exact match, like `transactionNameIs`. The first of the three names that
 * is set is shown.
 */
function describeName(rules: RuleCriteria): DescriptionPart[] {
  const { transactionNameIs, transactionNameContains, service } = rules;
  const isExact = transactionNameIs != null || service?.id != null;
  const name = transactionNameIs ?? transactionNameContains ?? service?.name ?? '';
  return [
    plain('Name '),
    strong(`${isExact ? 'exactly matches' : 'contains'} ${name}`),
    plain(' '),
  ];
}

/**
 * An exact amount takes precedence over a range, and a range over a single limit. The comparisons
 * with null let 0 through, so `amountIs: 0` becomes "exactly matches $0".
 */
function getAmountPhrase(rules: RuleCriteria): string {
  const { amountIs, amountBetween, amountIsGreater, amountIsLess } = rules;
  if (amountIs != null) return `exactly matches ${money(amountIs)}`;
  if (amountBetween) {
    return `between ${money(amountBetween.min ?? 0)} and ${money(amountBetween.max ?? 0)}`;
  }
  if (amountIsGreater != null) return `greater than ${money(amountIsGreater)}`;
  return amountIsLess == null ? 'any amount' : `less than ${money(amountIsLess)}`;
}

/**
 * The phrase starts with a space because it follows "amount" or the kind directly. Open ends are
 * handled first, since `money` can't format them. Bounds of 1050 and 2075 give " between $10.50
 * and $20.75", and equal bounds of 5000 give " that is $50.00".
 */
function getBoundPhrase(rules: RuleCriteria): string {
  const { absAmountBetween, amountCreditBetween, amountDebitBetween } = rules;
  // Spreading an undefined range adds nothing, so the range that is set supplies the bounds. If
  // several are set, the later one wins.
  const { min, max } = { ...absAmountBetween, ...amountCreditBetween, ...amountDebitBetween };
  if (min?.value === '-Infinity' && max) return ` less than ${money(max.value)}`;
  if (min && max?.value === 'Infinity') return ` greater than ${money(min.value)}`;
  if (min && max && min.value !== max.value) {
    return ` between ${money(min.value)} and ${money(max.value)}`;
  }
  return ` that is ${money(min?.value)}`;
}

function getKindPhrase({ amountCreditBetween, amountDebitBetween }: RuleCriteria): string {
  if (amountCreditBetween) return ' that is a credit';
  return amountDebitBetween ? ' that is a debit' : '';
}

/**
 * Returns the text after the name at `index`. For three names these are ", ", ", or " and nothing:
 * "A, B, or C". For two names the first is followed by " or ", and a single name by nothing.
 */
function getSeparator(index: number, count: number): string {
  if (index > count - 2) return '';
  if (index < count - 2) return ', ';
  return index === 0 ? ' or ' : ', or ';
}

/**
 * Returns the names of the accounts to which a rule is limited. If they have all been unlinked,
 * returns "no longer linked", because the rule would otherwise seem to apply to all accounts.
 */
const nameAccounts = ({ accountsIn, accountIdIsIn }: RuleCriteria): string[] =>
  accountsIn?.length || !accountIdIsIn?.length
    ? (accountsIn ?? []).map(({ name }) => name)
    : ['no longer linked'];

/** Describes in one sentence to which transactions a rule applies. */
export function describeMatchRules(rules: RuleCriteria): DescriptionPart[] {
  const accounts = nameAccounts(rules);
  const hasName = Boolean(
    rules.transactionNameContains || rules.transactionNameIs || rules.service?.id,
  );
  // Compares with null instead of testing for truth, because 0 is a valid amount.
  const hasAmount =
    rules.amountIs != null ||
    rules.amountBetween != null ||
    rules.amountIsGreater != null ||
    rules.amountIsLess != null;
  const hasRange = Boolean(
    rules.absAmountBetween ?? rules.amountCreditBetween ?? rules.amountDebitBetween,
  );
  const hasAccount = accounts.length > 0;
  const postedAfter = rules.postedDateBetween?.min.value;
  const parts: DescriptionPart[] = [];

  if (hasName) parts.push(...describeName(rules));
  if (hasAmount) {
    // If accounts follow the name and amount, they bring their own "and", so the amount is joined
    // with a comma. "Exactly matches" is already a verb and needs no "is".
    const lead = !hasName ? 'Amount ' : hasAccount ? ', amount ' : 'and amount ';
    const verb = rules.amountIs == null ? 'is ' : '';
    parts.push(plain(lead + verb), strong(getAmountPhrase(rules)), plain(' '));
  }
  if (hasRange) {
    // There is no space at the end of the lead, because both the kind and the bound phrase begin
    // with one.
    const lead = hasName || hasAmount ? 'and amount' : 'Amount';
    parts.push(plain(lead), strong(getKindPhrase(rules) + getBoundPhrase(rules)), plain(' '));
  }
  if (hasAccount) {
    const lead = hasName || hasAmount || hasRange ? 'and account ' : 'Account ';
    parts.push(plain(lead + (accounts.length === 1 ? 'is ' : 'is either ')));
    parts.push(
      ...accounts.map((name, index) => strong(name + getSeparator(index, accounts.length))),
      plain(' '),
    );
  }
  // Without a lower date bound this part is left out. It is the only part that ends with a period.
  if (typeof postedAfter === 'string') {
    const lead = hasName || hasAmount || hasRange || hasAccount ? 'and date is' : 'Date is';
    const date = formatDate(postedAfter, 'MMMM d, yyyy');
    parts.push(plain(lead), strong(` after ${date}`), plain('. '));
  }
  return parts;
}
