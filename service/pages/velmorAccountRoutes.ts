/*
 * Serves a single page that contains the whole policy, and leaves it to a script in the page to
 * show or hide it. The server cannot choose, because browsers do not send an address's fragment
 * with a request. The script also runs on `hashchange`, so another fragment takes effect without a
 * reload.
 */
import type { Route } from '../service.ts';
import { hostedPage } from './hostedPage.ts';

// The app adds one or two fragments to this page's address, such as
// `#/privacy-policy#information-we-collect`. The first one shows the policy, and the second scrolls
// to a section.
const SHOW_FRAGMENT = `
  const show = () => {
    const [, page, section] = location.hash.split('#');
    for (const part of document.querySelectorAll('h2, h2 ~ p')) part.hidden = page !== '/privacy-policy';
    if (!section) return;
    document.body.style.paddingBottom = '100vh';
    document.getElementById(section)?.scrollIntoView();
  };
  addEventListener('DOMContentLoaded', show);
  addEventListener('hashchange', show);
`;

/**
 * A section with an `id` also needs a heading, because the `id` is put on the `h2`. The script
 * hides only headings and the paragraphs after them, so the page's introduction stays visible.
 */
const PRIVACY_POLICY = [
  {
    heading: 'Privacy policy',
    paragraphs: ['This sample stands in for the policy that covers a Velmor account.'],
  },
  {
    id: 'information-we-collect',
    heading: 'Information we collect',
    paragraphs: [
      'In this sample, a loan application holds your name, address, contact details, income, employment and the loan’s purpose. Your Social Security number and date of birth are checked and not kept.',
    ],
  },
  {
    heading: 'How it is used',
    paragraphs: ['To answer what you asked for. None of it leaves this machine.'],
  },
];

export default [
  {
    method: 'GET',
    path: '/www/velmor-account/',
    handler: () =>
      hostedPage({
        title: 'Your Velmor account',
        text: 'This page is on the company’s website, which isn’t part of this sample.',
        sections: PRIVACY_POLICY,
        script: SHOW_FRAGMENT,
      }),
  },
] satisfies Route[];
