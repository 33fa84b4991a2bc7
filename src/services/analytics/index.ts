import type { Fields } from '@/model/api';

/**
 * What the app reports to the outside. The services behind it are not connected yet, so nothing leaves
 * the device; callers may rely on the names and on nothing here ever failing.
 */
export const trackScreenView = (_name: string): void => {};
export const trackEvent = (_name: string, _params?: Fields): void => {};
export const trackMixpanelPage = (_page: string, _properties?: Fields, _event?: string): void => {};
export const trackMixpanelButton = (_button: string, _properties?: Fields): void => {};
export const identifyMixpanel = async (): Promise<void> => {};
export const resetMixpanel = async (): Promise<void> => {};
export const brazeLog = (_event: string, _properties?: Fields): void => {};
export const adjustEvent = (_token: string): void => {};

/** The start of each service, in the order of the app's start. The first knows who is using this installation. */
export const runMixpanel = async (): Promise<string> => '';
export const mixpanelInit = async (): Promise<void> => {};
export const adjustConfigInit = async (): Promise<void> => {};
export const setInAppMessage = (): void => {};

export const getAppInstanceId = async (): Promise<string> => '';
