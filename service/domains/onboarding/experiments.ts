/*
 * Lists the experiments around onboarding, with the variants of each. Entries share the three
 * small objects below where their variants are equal, so a change to one of those affects several
 * experiments.
 */
import type { Experiments } from '../../domain.ts';

const onOrOff = { variants: ['off', 'on'] };
/**
 * Adds a variant for everyone to the plain on-or-off experiment, which itself names none.
 */
const on = { ...onOrOff, everyone: 'on' };
/**
 * Both invitation experiments use these variants, but only the one for married users sets
 * `everyone`.
 */
const invite = { variants: ['off', 'benefits', 'nextSteps'] };

export default {
  'account-sharing-invite-married': { ...invite, everyone: 'nextSteps' },
  'account-sharing-invite-not-married': invite,
  'agent-tier-mvp-04-26': onOrOff,
  'agent-tier-onboarding-iteration-05-26': onOrOff,
  'dynamic-extended-onboarding-lite': onOrOff,
  'investments-on-fla': on,
  'lower-friction-fla': {
    variants: ['off', 'types', 'shortcut', 'search', 'image'],
    everyone: 'search',
    users: { returning: 'off' },
  },
  'onboarding-chatbot-beta-ios': onOrOff,
  'onboarding-feelings-about-finances': {
    variants: ['off', 'faces', 'chart', 'ui', 'positive'],
    everyone: 'ui',
  },
  'onboarding-interstitials-override': { variants: ['off', 'disabled', 'static', 'motion'] },
  'onboarding-skippable-animations': on,
  'onboarding-teaser-screen-no-data': on,
  'onboarding-teaser-screen-redesign': {
    variants: ['off', 'unlock', 'we-can-help'],
    everyone: 'we-can-help',
  },
  'resume-onboarding': on,
  'user-segments-onboarding': on,
} satisfies Experiments;
