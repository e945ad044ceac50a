/**
 * The error that ends the app after a test crash. After most other uncaught errors, the app keeps
 * running.
 */
export class ProcessEnd extends Error {}
