import { store } from '@/store';
import { setModalProfile, setZoomimageModal } from '@/store/general';
import { handleOpenImagePicker } from '@/store/overlays';
import { Attachment } from '@/ui/fields/Attachment';

const drawing = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 350 250">
  <rect width="350" height="250" fill="#4e7db6"/><circle cx="175" cy="125" r="80" fill="#FFB600"/></svg>`;
const photo = `data:image/svg+xml,${encodeURIComponent(drawing)}`;
const example = { uri: photo };

export const examples = {
  tiles: () => (
    <>
      <Attachment isRequired title="Foto KTP" description="Pastikan foto terbaca." exampleSource={example} />
      <Attachment isLiveAccount title="Foto KTP" initialUri={photo} exampleSource={example} />
    </>
  ),
  'more tiles': () => (
    <>
      <Attachment isLiveAccount="upgrade" title="Foto KTP" initialUri={photo} exampleSource={example} />
      <Attachment single title="Foto KTP" initialUri={photo} />
      <Attachment single profile title="Ganti Foto Profile" />
    </>
  ),
  source: () => handleOpenImagePicker({ callback: () => {} }),
  profile: () => void store.dispatch(setModalProfile({ visible: true })),
  zoomed: () => void store.dispatch(setZoomimageModal({ visible: true, img: photo })),
  'zoomed, expired': () =>
    void store.dispatch(setZoomimageModal({ visible: true, img: photo, grayMode: true, height: 300 })),
};
