/*
 * Formats a badge's completion date with and without the year; a missing date gives empty strings.
 */
import { formatDate } from '~/utilities/dates/formatDate';

export const getBadgeDates = (completedDate: string | null) => ({
  dateText: completedDate ? formatDate(completedDate, 'MMMM d, yyyy') : '',
  shareDateText: completedDate ? formatDate(completedDate, 'MMMM d') : '',
});
