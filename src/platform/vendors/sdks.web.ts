/** The vendors' libraries are for phones. */
export const adjustSdk = undefined;
export const brazeSdk = undefined;
export const firebaseSdk = undefined;
export const updatesSdk = undefined;
