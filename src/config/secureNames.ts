/** The secure storage keys. Changing one loses what earlier builds have stored under it. */
export const SHARED_PREFERENCES = {
  auth: { sharedPreferencesName: 'privateActivity', keychainService: 'privateService' },
  credentials: { sharedPreferencesName: 'userPrivate', keychainService: 'userPrivateService' },
  publicKey: { sharedPreferencesName: 'hashActivity', keychainService: 'hashActivityService' },
  pinChiper: { sharedPreferencesName: 'chiperActivity', keychainService: 'chiperActivityService' },
  localPublicKey: { sharedPreferencesName: 'localActivity', keychainService: 'localActivityService' },
  biometricPublicKey: { sharedPreferencesName: 'bioActivity', keychainService: 'bioActivityService' },
} as const;

export type SecureNamespace = (typeof SHARED_PREFERENCES)[keyof typeof SHARED_PREFERENCES];

export const KEYS = {
  AUTHORIZATION_CODE: 'authorizationCode',
  AUTHORIZATION_TOKEN: 'authorizationToken',
  USER_PROFILE: 'userProfile',
  CREDENTIALS: 'GzOgbJzsPB',
  PUBLICKEY: 'I5DNRCfDuL',
  PINCHIPER: 'zgj2mOqZEm',
  LOCALPUBLICKEY: 'h3fx1afVoa',
  BIOMETRICPUBLICKEY: 'SWCYtE91Gu',
} as const;
