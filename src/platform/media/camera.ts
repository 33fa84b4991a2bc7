/** Resolves to whether it is granted; prompts if the user hasn't decided yet. */
export const requestCameraPermission = async () => {
  const { Camera } = await import('expo-camera');
  return (await Camera.requestCameraPermissionsAsync()).granted;
};
