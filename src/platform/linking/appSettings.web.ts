/** A page can't open the browser's settings: its permission prompt is the nearest thing. */
export const openAppSettings = async () => {
  await globalThis.Notification?.requestPermission().catch(() => {});
  return true;
};
