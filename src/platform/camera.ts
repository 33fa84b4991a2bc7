/** Whether the user lets the app take pictures; asks where that is still open. */
export const allowsCamera = async () => {
  const { Camera } = await import('expo-camera');
  return (await Camera.requestCameraPermissionsAsync()).granted;
};
