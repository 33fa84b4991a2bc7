/**
 * The lists that the server keeps for select fields, one loader each: every call sends a request, passes the
 * options to the screen's setter, and rejects when the request fails. Screens use them through `useOptions`.
 */
export * from './accounts';
export * from './attributes';
export { useOptions } from './useOptions';
