import Constants from 'expo-constants';

/** The web view's user agent, "" where it can't be read. Never fails. */
export const getUserAgent = async () => (await Constants.getWebViewUserAgentAsync().catch(() => null)) ?? '';
