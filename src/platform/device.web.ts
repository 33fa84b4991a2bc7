import Constants from 'expo-constants';

/** The servers know two platforms; a browser counts as the one that most users have. */
export const platformName: 'android' | 'ios' = 'android';

export const osVersion = 34;

export const osRelease = '14';

export const appVersion = Constants.expoConfig?.version ?? '1.0.0';
export const appBuild = '1';
/** As in app.json, whose `android` section Expo leaves out of a web build. */
export const appId = 'id.qiva.mobile';

export const deviceBrand = 'Web';
export const deviceModel = 'Browser';
export const isTablet = false;
