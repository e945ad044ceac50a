interface Named {
  name: string;
  merchantShortName: string | null;
  custom_name: string | null;
  service: { id: string; name: string } | null;
}

/**
 * Chooses the names that a category review shows and reports to analytics. The swipe review and the
 * legacy review have different rules.
 */
export interface Naming {
  displayedName: (card: Named, cohort: string) => string;
  suggestedName: (card: Named, cohort: string) => string;
  nameSource: (card: Named, cohort: string) => 'custom' | 'merchant' | 'service' | 'transaction';
}

const SHOW_MERCHANT = 'category-review-v2_show-merchant-name';

const hasService = ({ service }: Named) => Boolean(service?.id && service.name);

const toNameSource =
  (isGiven: (name: string | null) => boolean): Naming['nameSource'] =>
  (card, cohort) => {
    if (isGiven(card.custom_name)) return 'custom';
    if (hasService(card)) return 'service';
    const isPreferred = cohort === SHOW_MERCHANT && isGiven(card.merchantShortName);
    return isPreferred || card.name === card.merchantShortName ? 'merchant' : 'transaction';
  };

const merchantFirst: Naming['displayedName'] = (card, cohort) =>
  cohort === SHOW_MERCHANT ? (card.merchantShortName ?? card.name) : card.name;

export const SWIPE_NAMING: Naming = {
  displayedName: merchantFirst,
  suggestedName: merchantFirst,
  nameSource: toNameSource((name) => name !== null),
};

const serviceFirst: Naming['displayedName'] = (card, cohort) =>
  (cohort === SHOW_MERCHANT && !hasService(card) && card.merchantShortName) || card.name;

export const LEGACY_NAMING: Naming = {
  displayedName: (card, cohort) => (card.custom_name ? card.name : serviceFirst(card, cohort)),
  suggestedName: serviceFirst,
  nameSource: toNameSource(Boolean),
};

/**
 * Whether the card also shows the bank’s original text for the transaction. The text is left out if
 * it only repeats the displayed name.
 */
export const hasV2UI = (
  naming: Naming,
  card: Named & { longName: string },
  cohort: string,
): boolean =>
  cohort !== 'category-review-v2_off' &&
  naming.displayedName(card, cohort).toLowerCase() !== card.longName.toLowerCase();
