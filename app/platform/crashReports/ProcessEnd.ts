/** An error that is meant to end the app's process. */
export class ProcessEnd extends Error {}
