/** Whether the user lets the app be followed across apps. Only an iPhone asks, and only once. */
export const mayTrack = async () => {
  const { requestTrackingPermissionsAsync } = await import('expo-tracking-transparency');
  return (await requestTrackingPermissionsAsync()).granted;
};
