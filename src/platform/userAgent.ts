import Constants from 'expo-constants';

/** What the device's browser calls itself, "" where it can't be read. Never fails. */
export const getUserAgent = async () => (await Constants.getWebViewUserAgentAsync().catch(() => null)) ?? '';
