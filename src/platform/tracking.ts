/** App Tracking Transparency: resolves to whether it is granted. Only iOS prompts, and only once. */
export const requestTrackingPermission = async () => {
  const { requestTrackingPermissionsAsync } = await import('expo-tracking-transparency');
  return (await requestTrackingPermissionsAsync()).granted;
};
