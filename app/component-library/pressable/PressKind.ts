/** "wayOut" is also what is pressed many times in a row, such as an arrow of months. */
export type PressKind = 'button' | 'tab' | 'wayOut';
