import type { CameraRequest } from '@/model/documents';
import { requestCameraPermission } from '@/platform/media/camera';
import { pickPhoto } from '@/platform/media/photoPicker';
import { navigate } from '@/services/navigation';
import { sessionScope } from '@/services/session';
import type { ImageRequest } from '@/store/general';
import { openAlert } from '@/store/overlays';

/** Opens the camera page, which passes the photo to `callback`, or an alert when permission is denied. */
export const openCameraScreen = async <Item extends object>(params: CameraRequest<Item>) => {
  if (await requestCameraPermission().catch(() => false)) navigate('cameraScreen', params);
  else
    openAlert({
      type: 'ERROR_ALERT',
      description: 'Permission Denied. Please allow the permission from your phone settings.',
    });
};

/** Lets the user pick one of their pictures. It is dropped when they have signed out meanwhile. */
export const openGalleryScreen = async ({ callback }: Pick<ImageRequest, 'callback'>) => {
  const photo = await sessionScope.run(pickPhoto);
  if (photo) callback(photo);
};
