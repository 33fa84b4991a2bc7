/** Resolves to whether it is granted; prompts if the user hasn't decided yet. */
export const allowsCamera = async () => {
  const { Camera } = await import('expo-camera');
  return (await Camera.requestCameraPermissionsAsync()).granted;
};
