/**
 * The error that ends the app after a developer has triggered a test crash in the debug menu. Most
 * other uncaught errors do not end the app.
 */
export class ProcessEnd extends Error {}
