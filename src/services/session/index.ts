/**
 * The session, for screens. What it is built on (requests, the gateway, live data) imports the files
 * beside this one instead, since several of them send requests themselves.
 */
export { accessTokenSetter, getAccessTokenObj, storeAccessTokenObj } from './tokens';
