/** The app keeps running after most uncaught errors, but not after this one. */
export class ProcessEnd extends Error {}
