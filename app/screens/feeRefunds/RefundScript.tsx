/*
 * Gives the user a script for the call to the bank, with an opening line built from the first
 * refundable fee and a fixed reply in case the agent refuses. With several fees, a card lists each
 * of them. The call button depends on a known phone number, while "Done" moves the flow on whether
 * or not the user has called.
 */
import {
  Card,
  CardText,
  ContentRow,
  ScreenFooter,
  ScreenLoader,
  ScreenTitle,
  ScrollBox,
  Text,
} from '~/component-library';
import { formatDate } from '~/utilities/dates/formatDate';
import { openExternalLink } from '~/navigation/helpers/openExternalLink';
import { formatCurrency } from '~/utilities/money/formatCurrency';
import { type FeeRefundProps, NoFeesError } from './NoFeesError';
import { type Fee, useRefundableFees } from './useRefundableFees';

const RESPONSE =
  '“That’s disappointing to hear. I’ve been working hard to get my finances in good order and this would really help. I would hate to have to consider switching to another bank, is there anything else you can do?”';

/**
 * Shared by the opening line and the fee list, so that a fee has the same date text in both.
 */
const writeDay = (day: string) => formatDate(day, 'MMMM d');

/**
 * Builds the sentence around one fee. With several fees it names only the given one, adds "a few
 * others" and leaves out the account, since the other fees may belong to different accounts.
 */
function getOpeningLine({ amount, date, account }: Fee, isOneOfSeveral: boolean): string {
  const start = `“Hi there, I noticed a fee for ${formatCurrency({ amount, shorten: 'dollarsIfEven' })} on ${writeDay(date)}`;
  if (isOneOfSeveral)
    return `${start} and a few others and was hoping you can help me get them waived or refunded.”`;
  // Without an account number the sentence simply reads "on my account and was hoping", so no gap
  // or "undefined" shows up.
  const ending = account?.number ? ` ending in ${account.number}` : '';
  return `${start} on my account${ending} and was hoping you can help me get it waived or refunded.”`;
}

export function RefundScript({ institutionId, onSuccess }: FeeRefundProps) {
  const refundable = useRefundableFees(institutionId);
  const { fees, userName, state } = refundable;
  const [first] = fees;
  // Having no first fee means that the state is not "ready". That leaves "loading" for the loader,
  // and "failed" or "none" for `NoFeesError`, which tells these two apart.
  if (!first)
    return state === 'loading' ? <ScreenLoader loading /> : <NoFeesError {...refundable} />;

  // Takes the first word of the name as the speaker's label: " jo ann " is trimmed, split into
  // "jo" and "ann", and shown as "JO".
  const headline = userName.trim().split(/\s+/)[0]?.toUpperCase();
  // The bank's details are read from the first fee, as all fees were queried for one institution.
  // If the account or institution is missing, `phone` is undefined and the footer has no call
  // button.
  const { phone, short_name: bank } = first.account?.institution ?? {};
  return (
    <>
      <ScreenTitle
        ph={3}
        pv={1.5}
        title="What to say?"
        description="We’ve put together a little script to help you with your call."
      />
      <ScrollBox flex={1} p={2} gap={3} focusable>
        <Card
          text={
            <CardText headline={headline} description={getOpeningLine(first, fees.length > 1)} />
          }
        />
        {fees.length > 1 && (
          <Card title="FEE DETAILS">
            {fees.map(({ id, date, amount, account }, index) => (
              <ContentRow
                key={id}
                label={writeDay(date)}
                description={account?.number && `Account ending in •••${account.number}`}
                value={formatCurrency({ amount })}
                border={index < fees.length - 1}
              />
            ))}
          </Card>
        )}
        <Text.ParagraphLarge ph={1} color="qz-color-text-subtle">
          Hopefully, the agent will offer to process your refund right away. If not, you can
          respond:
        </Text.ParagraphLarge>
        <Card text={<CardText headline={headline} description={RESPONSE} />} />
      </ScrollBox>
      <ScreenFooter
        hasBorder
        topButton={
          phone
            ? { label: `Call ${bank}`, onPress: () => void openExternalLink(`tel:${phone}`) }
            : undefined
        }
        bottomButton={{ label: 'Done', variant: 'secondary', onPress: onSuccess }}
      />
    </>
  );
}
