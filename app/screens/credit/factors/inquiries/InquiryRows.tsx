/*
 * Renders inquiries as rows in the order received, each with an icon guessed from words in the
 * company type. Both the full page and the monthly view use it.
 */
import { ContentRow, EmojiIcon } from '~/component-library';
import type { Inquiry } from '~/models/credit/CreditReport';
import { toNormalCasing } from '~/models/credit/toNormalCasing';
import { formatDate } from '~/utilities/dates/formatDate';

/**
 * The first match wins, so the order matters: "Bank Credit Cards" gets the card icon because
 * /card/ is tried before /bank/. The patterns have no "g" flag, which would make test() remember
 * its position between calls.
 */
const ICONS = [
  [/auto|motor/i, 'blue_car'],
  [/mortgage|real estate/i, 'house'],
  [/card/i, 'credit_card'],
  [/education|student/i, 'mortar_board'],
  [/utilit|wireless|phone/i, 'zap'],
  [/bank|credit union/i, 'bank'],
] as const;

/**
 * A type that matches no pattern gets the dollar icon.
 */
const getCompanyTypeIcon = (type: Inquiry['company_type']) =>
  ICONS.find(([words]) => words.test(type ?? ''))?.[1] ?? 'dollar';

export const InquiryRows = ({ inquiries }: { inquiries: readonly Inquiry[] }) =>
  inquiries.map(({ company_name: name, company_type: type, date_of_inquiry: date }, index) => (
    <ContentRow
      key={index}
      logo={<EmojiIcon emoji={getCompanyTypeIcon(type)} />}
      label={{ text: toNormalCasing(name) || 'Unknown Company', numberOfLines: 2 }}
      description={type}
      value={formatDate(date ?? '', 'MM/d/yy') || 'Date Unknown'}
      border={index < inquiries.length - 1}
    />
  ));
