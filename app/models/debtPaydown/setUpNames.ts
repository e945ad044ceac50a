/**
 * Defines the shared vocabulary of the debt paydown screens: the edit modes, the onboarding steps,
 * the names sent with feedback and the parameters for opening the setup and the month view. Each
 * onboarding step has one matching feedback name, so RingExplain1 pairs with
 * onboarding_ring_explain_step_1, and a new step needs an entry in both enums. No code here links
 * the two, so the compiler will not report a missing partner.
 */
export enum DebtPaydownEditMode {
  CREATE = 'CREATE',
  UPDATE_PLAN = 'UPDATE_PLAN',
  UPDATE_CARD = 'UPDATE_CARD',
}

/**
 * The values repeat the member names, unlike the snake case of the feedback names, so one enum's
 * value cannot stand in for the other's.
 */
export enum DebtPaydownPlanOnboardingStep {
  Start = 'Start',
  ConfirmCards = 'ConfirmCards',
  SequenceCards = 'SequenceCards',
  CollectCardData = 'CollectCardData',
  ReviewPlan = 'ReviewPlan',
  RingExplain1 = 'RingExplain1',
  RingExplain2 = 'RingExplain2',
  RingExplain3 = 'RingExplain3',
  RingExplain4 = 'RingExplain4',
  AnimatedExplainTextIntro = 'AnimatedExplainTextIntro',
  AnimatedExplainRingIntro = 'AnimatedExplainRingIntro',
  AnimatedExplainPositiveProgress = 'AnimatedExplainPositiveProgress',
  AnimatedExplainAdditionalSpend = 'AnimatedExplainAdditionalSpend',
  AnimatedExplainCatchUp = 'AnimatedExplainCatchUp',
  AnimatedExplainCloseRing = 'AnimatedExplainCloseRing',
}

/** The names that identify the screens when a user sends feedback. */
export enum DebtPaydownScreenName {
  ONBOARDING_START = 'onboarding_start',
  ONBOARDING_CONFIRM_CARDS = 'onboarding_confirm_cards',
  ONBOARDING_SEQUENCE_CARDS = 'onboarding_sequence_cards',
  ONBOARDING_COLLECT_CARD_DATA = 'onboarding_collect_card_data',
  ONBOARDING_REVIEW_PLAN = 'onboarding_review_plan',
  ONBOARDING_RING_EXPLAIN_STEP_1 = 'onboarding_ring_explain_step_1',
  ONBOARDING_RING_EXPLAIN_STEP_2 = 'onboarding_ring_explain_step_2',
  ONBOARDING_RING_EXPLAIN_STEP_3 = 'onboarding_ring_explain_step_3',
  ONBOARDING_RING_EXPLAIN_STEP_4 = 'onboarding_ring_explain_step_4',
  ONBOARDING_ANIMATED_EXPLAIN_TEXT_INTRO = 'onboarding_animated_explain_text_intro',
  ONBOARDING_ANIMATED_EXPLAIN_RING_INTRO = 'onboarding_animated_explain_ring_intro',
  ONBOARDING_ANIMATED_EXPLAIN_POSITIVE_PROGRESS = 'onboarding_animated_explain_positive_progress',
  ONBOARDING_ANIMATED_EXPLAIN_ADDITIONAL_SPEND = 'onboarding_animated_explain_additional_spend',
  ONBOARDING_ANIMATED_EXPLAIN_CATCH_UP = 'onboarding_animated_explain_catch_up',
  ONBOARDING_ANIMATED_EXPLAIN_CLOSE_RING = 'onboarding_animated_explain_close_ring',
  /**
   * The one name without an onboarding step.
   */
  MONTHLY_PROGRESS = 'monthly_progress',
}

/**
 * All fields are optional, so whoever reads them has to handle a missing mode, account or card
 * index.
 */
export interface SetUpParams {
  mode?: DebtPaydownEditMode;
  entryPoint?: string | undefined;
  conversionScreen?: string | undefined;
  /** The account of the credit card to change, if the plan already exists. */
  accountId?: string | undefined;
  /** The index of the credit card with which the screen starts. */
  jumpToCard?: number;
}

export interface PlanViewParams {
  /** A month in the format `yyyy-MM`. */
  yearMonth?: string;
  entryPoint?: string;
  conversionScreen?: string;
}
