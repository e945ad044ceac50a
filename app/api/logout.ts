/*
 * Posts without a body; checking the response is left to the caller.
 */
import { sendJson } from './sendJson';

export const logout = (): Promise<Response> => sendJson('logout');
