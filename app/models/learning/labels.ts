import {
  FIN_ED_CONTENT_CATEGORY_MAPPING,
  FIN_ED_CONTENT_TYPES,
  type FinEdCategory,
  type FinEdContentType,
} from './vocabulary';

interface Timed {
  contentType: string;
  durationSeconds: number;
}

// Returns undefined if the service sends a newer type that this version of the app does not
// support.
const typeOf = (type: string | undefined) =>
  FIN_ED_CONTENT_TYPES[type as FinEdContentType] as
    (typeof FIN_ED_CONTENT_TYPES)[FinEdContentType] | undefined;

export const getFinEdContentItemIcon = (type: string | undefined) => typeOf(type)?.icon;

export const getFinEdContentTypeDisplay = (type: string | undefined) => typeOf(type)?.displayName;

export const getFinEdContentItemDuration = ({ contentType, durationSeconds }: Timed): string =>
  `${Math.round(durationSeconds / 60)} min ${typeOf(contentType)?.durationWord ?? ''}`.trim();

export const getFinEdContentItemCategory = ({
  category,
}: {
  category: string;
}): string | undefined => FIN_ED_CONTENT_CATEGORY_MAPPING[category as FinEdCategory];

export const getDurationAndCategory = (item: Timed & { category: string }): string =>
  [getFinEdContentItemDuration(item), getFinEdContentItemCategory(item)]
    .filter(Boolean)
    .join(' | ');

export function formatTime(seconds: number): string {
  const whole = Math.floor(seconds);
  return `${Math.floor(whole / 60)}:${String(whole % 60).padStart(2, '0')}`;
}

/**
 * Replaces the size in an image’s address, so the service sends the image in the size in which it
 * appears.
 */
export const withImageSize = (src: string, width: number, height: number): string =>
  src.replace(/\d+x\d+/g, `${width}x${height}`);
