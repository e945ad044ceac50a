/**
 * Compares the viewer's cohort slug with the one that enables the new design.
 */
interface Viewer {
  newLinkedAccountsUiMarch2026Cohort: { slug: string };
}

export const isNewLinkedAccountsUi = ({ newLinkedAccountsUiMarch2026Cohort }: Viewer): boolean =>
  newLinkedAccountsUiMarch2026Cohort.slug === 'new-linked-accounts-ui-march-2026_on';
