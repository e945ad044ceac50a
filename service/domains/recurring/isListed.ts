/** Of the bill's own columns: the user wants it on the list, and its bank is linked. */
export const IS_LISTED = 'visible = 1 AND asleep = 0';
