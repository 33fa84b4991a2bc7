/**
 * The lists that the server keeps for select fields, one loader each: it asks anew at every call, hands the options
 * to the screen's setter, and fails with its request.
 */
export * from './accounts';
export * from './attributes';
export { useOptions } from './useOptions';
