/*
 * Builds the marketing cards that the content card route returns to sample users. Small helpers
 * add up to a card: `card` supplies the common fields, `picture` the image, and `banner` and
 * `balanceAlert` combine both with a title. The cards are built anew for each call, because their
 * image addresses depend on the origin.
 */
import { appLink } from '../../support/appLink.ts';
import { BANNERS } from './banners.ts';

/** Returns the marketing cards by the name of the sample user who gets them. */
export function campaignCards(origin: string): Record<string, object[]> {
  // The size is part of the file name, so a picture must exist in exactly the requested size. 1000
  // by 400 gives an aspect ratio of 2.5.
  const picture = (name: string, width: number, height: number) => ({
    image: `${origin}/static/pictures/${name}-${width}x${height}.png`,
    imageAspectRatio: width / height,
  });
  const card = (id: string, type: string, path: string, extras: Record<string, string>) => ({
    id: `campaign_${id}`,
    type,
    isControl: false,
    url: appLink(path),
    extras: { inAppMessageId: `message_${id}`, ...extras },
  });
  // The name serves as the key in BANNERS, as part of the card id and as the start of the
  // picture's file name.
  const banner = (name: keyof typeof BANNERS, path: string, extras: Record<string, string>) => ({
    ...card(name, 'ImageOnly', path, extras),
    ...picture(name, 1000, 400),
    title: `${BANNERS[name].headline}. ${BANNERS[name].text}`,
  });
  // The flag is text, because `extras` holds strings.
  const carousel = { placement: 'Dashboard_6', label: 'Stay ahead of bills', isCarousel: 'true' };

  // Two users get this card in different places, so the placement is a parameter.
  const balanceAlert = (placement: string) => ({
    ...card('balanceAlert', 'Captioned', '/link/createbalancealert', {
      placement,
      label: 'Good to know',
    }),
    ...picture('lowBalanceAlert', 1000, 400),
    title: 'Know when your balance is low',
    cardDescription: 'Choose an amount, and we’ll tell you when an account drops below it.',
    domain: 'Create an alert',
  });

  const sam = [
    balanceAlert('Dashboard_4'),
    {
      ...card('rules', 'Classic', '/settings/rules', {
        placement: 'Spending_1',
        label: 'Save time',
      }),
      ...picture('logic', 80, 80),
      title: 'Categorize it once',
      cardDescription: 'A rule puts a merchant’s transactions in the same category every time.',
      domain: 'See your rules',
    },
    banner('bannerWatchlist', '/dashboard/watchlists', {
      placement: 'NetWorth_1',
      label: 'Spend less, keep more',
    }),
    banner('bannerTrial', '/link/track-free-trial', carousel),
    banner('bannerCalendar', '/dashboard/recurring/calendar', carousel),
  ];
  return { sam, limits: [balanceAlert('Transactions_1')] };
}
