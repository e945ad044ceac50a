/**
 * Only the exact slug of the "on" variant counts as enabled.
 */
export const isImprovedTagsManagement = (viewer: { improvedManageTags: { slug: string } }) =>
  viewer.improvedManageTags.slug === 'improved-tags-management_on';
