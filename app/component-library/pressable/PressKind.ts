/**
 * "exit" is a button that users may press several times in a row, such as "Back" or an arrow
 * between months. The second press is not blocked as accidental.
 */
export type PressKind = 'button' | 'tab' | 'exit';
