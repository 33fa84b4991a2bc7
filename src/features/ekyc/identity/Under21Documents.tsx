import type { UploadFile } from '@/model/api';
import type { DocumentItem } from '@/model/documents';
import { eKycUploadStore } from '@/services/api/documents';
import { pop } from '@/services/navigation';
import { openCameraScreen } from '@/services/photos';
import { submitRequest } from '@/services/request/submit';
import { DocumentCard } from '../shared/DocumentCard';

const textsOf = ({ attribute, description }: DocumentItem, isCitizen: boolean) => {
  if (attribute === 'ktp_orang_tua_wali')
    return {
      description: `Upload foto ${isCitizen ? 'KTP' : 'Paspor'} Orang tua atau Wali Anda yang masih aktif`,
      page: isCitizen ? 'Create Live Photo Ktp Proxy' : 'Create Live Photo Passport Proxy',
    };
  if (attribute === 'document_other_1')
    return { description: 'Upload foto Kartu Keluarga Anda yang masih aktif', page: 'Create Live Photo Kk' };
  return { description, page: '' };
};

interface Under21DocumentsProps {
  documents: DocumentItem[];
  isCitizen: boolean;
  isValid: (document: DocumentItem) => boolean;
  onUploaded: (attribute: string) => void;
  trackPage: (page: string) => void;
}

/** The photos that an applicant under 21 adds, each uploaded as soon as it is taken. */
export const Under21Documents = ({
  documents,
  isCitizen,
  isValid,
  onUploaded,
  trackPage,
}: Under21DocumentsProps) => {
  const takePhoto = (item: DocumentItem) => {
    const callback = (photo: UploadFile) => {
      void submitRequest(() => eKycUploadStore({ [item.attribute]: photo }), {
        loader: true,
        successText: `Berhasil melakukan upload ${item.label}`,
        onDone: () => onUploaded(item.attribute),
      });
      pop();
    };
    trackPage(textsOf(item, isCitizen).page);
    void openCameraScreen({
      methodType: 'direct-process',
      callback,
      item,
      screenType: item.model ?? '',
      screenName: item.screenName ?? '',
    });
  };

  return documents.map((item) => (
    <DocumentCard
      key={item.attribute}
      item={{ ...item, description: textsOf(item, isCitizen).description }}
      isValid={isValid(item)}
      onPress={() => takePhoto(item)}
    />
  ));
};
