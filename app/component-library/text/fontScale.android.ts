/** Android enlarges texts and inputs by itself. */
export const fontScale: number = 1;
