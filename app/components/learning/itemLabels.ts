/*
 * Offers the label functions under hook names. They are plain references, so a call adds no state
 * or subscription.
 */
import {
  getFinEdContentItemCategory,
  getFinEdContentItemDuration,
  getFinEdContentItemIcon,
  getFinEdContentTypeDisplay,
} from '~/models/learning/labels';

export const useFinEdContentItemCategory = getFinEdContentItemCategory;
export const useFinEdContentItemDuration = getFinEdContentItemDuration;
export const useFinEdContentItemIcon = getFinEdContentItemIcon;
export const useFinEdContentTypeDisplay = getFinEdContentTypeDisplay;
