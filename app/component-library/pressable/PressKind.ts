/**
 * "exit" is a button that closes or goes back, or that users press several times in a row, such as
 * an arrow between months.
 */
export type PressKind = 'button' | 'tab' | 'exit';
