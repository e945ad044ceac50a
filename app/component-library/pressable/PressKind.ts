/**
 * "exit" is a button that closes or goes back. It is also one that users press several times in a
 * row, such as an arrow between months.
 */
export type PressKind = 'button' | 'tab' | 'exit';
