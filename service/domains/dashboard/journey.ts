/*
 * Works out which level of the journey card a user is on and what each of its steps shows. The
 * variant of an experiment picks the list of levels, and the user's stored marks tell which steps
 * have ended. Nothing about progress is stored here, so each call derives it again from marks,
 * plans and settings.
 */
import { todayOf, type ServiceContext } from '../../context.ts';
import { settings } from '../../support/settings.ts';
import { variantOf } from '../../variantOf.ts';
import { isNegotiable } from '../billNegotiation/isNegotiable.ts';
import { isSetUp, planOf } from '../budget/plans.ts';
import { openPlans } from '../savingsAccount/rows.ts';
import { marksOf } from '../session/marksOf.ts';
import { activeSubscriptions, serviceOf } from '../recurring/subscriptions.ts';
import { type Level, LEVELS, type Step, STEPS } from './journeyLevels.ts';
import { offersOf } from './offers.ts';

const LOGOS = 3;

const hasSetUpAll = (context: ServiceContext): boolean =>
  isSetUp(planOf(context, todayOf(context))) &&
  openPlans(context).length > 0 &&
  settings(context).get('grow_activated') === 'on';

/** Returns the subscriptions or the offer that a step shows. */
function subjectsOf(context: ServiceContext, step: Step) {
  // Shows the bill behind the first matching offer. Without an offer, the step stays but has no
  // subscriptions or link.
  if (step === 'partner_offers') {
    const [offer] = offersOf(context);
    return {
      subscriptions: offer ? [offer.subscription] : [],
      offerLink: offer?.link,
      offerName: offer?.name,
    };
  }
  // Steps other than these two match no row, so they get an empty list.
  const subscriptions = activeSubscriptions(context).filter((row) => {
    if (step === 'cancel_subscriptions') return serviceOf(context, row)?.is_cancellable;
    return step === 'lower_bills' && isNegotiable(context, row);
  });
  return { subscriptions: subscriptions.slice(0, LOGOS) };
}

/**
 * Returns the levels and steps that the dashboard's card for new users shows. A level ends once all
 * its steps are completed or skipped.
 */
export function journeyOf(context: ServiceContext) {
  const levels = LEVELS.get(variantOf(context, 'cut-waste-journey'));
  const marks = marksOf(context);
  if (!levels || marks.some((mark) => mark.stepName === 'user_journey_card_dismissed')) return null;

  const endOf = (step: Step) => {
    const own = marks.filter(({ stepName }) => stepName === STEPS[step].mark);
    if (own.length === 0) return null;
    // A completed step stays completed even if the user skips it later.
    return own.some(({ outcome }) => outcome === 'completed') ? 'completed' : 'skipped';
  };
  const openStepOf = ({ steps }: Level) => steps.find((step) => !endOf(step));
  // A level without steps has no open step, so `find` passes over it. Once no step is open, the
  // last level applies if everything is set up, otherwise the one before it.
  const level = levels.find(openStepOf) ?? levels.at(hasSetUpAll(context) ? -1 : -2)!;

  const steps = level.steps.map((step) => ({
    step,
    ...STEPS[step],
    status: endOf(step) ?? (step === openStepOf(level) ? 'current' : 'upcoming'),
    services: [],
    ...subjectsOf(context, step),
  }));
  return {
    levelOrder: levels.map((one) => one.level),
    currentLevel: { ...level, steps },
    nextLevel: levels[levels.indexOf(level) + 1] ?? null,
  };
}
