import * as Application from 'expo-application';
import * as Device from 'expo-device';
import { Platform } from 'react-native';

/** The two names that the servers and the analytics know. */
export const platformName = Platform.OS === 'ios' ? 'ios' : 'android';

/** On Android the API level. */
export const osVersion = Math.trunc(Number.parseFloat(String(Platform.Version))) || 0;

/** The version shown to users, such as "14". */
export const osRelease = Device.osVersion ?? '';

export const appVersion = Application.nativeApplicationVersion ?? '1.0.0';
export const appBuild = Application.nativeBuildVersion ?? '1';
export const appId = Application.applicationId ?? '';

export const deviceBrand = Device.brand ?? '';
export const deviceModel = Device.modelName ?? '';
export const isTablet = Device.deviceType === Device.DeviceType.TABLET;
