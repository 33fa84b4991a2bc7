import { DocumentCard } from '@/features/ekyc/shared/DocumentCard';
import type { UploadFile } from '@/model/api';
import { handleOpenImagePicker } from '@/store/overlays';
import { Label } from '@/ui/Label';
import { createUseStyles } from '@/ui/styles';

const DOCUMENTS = {
  ktp: { label: 'Foto KTP', description: 'Foto KTP Anda yang masih aktif', icon: 'id-card' },
  passport: { label: 'Foto Paspor', description: 'Foto Paspor Anda yang masih aktif', icon: 'book-user' },
  npwp: { label: 'Foto NPWP', description: 'Foto NPWP terbaru Anda', icon: 'file-text' },
} as const;

interface DocumentTileProps {
  document: keyof typeof DOCUMENTS;
  hasPhoto: boolean;
  onPress: () => void;
}

export const DocumentTile = ({ document, hasPhoto, onPress }: DocumentTileProps) => {
  const { icon, ...texts } = DOCUMENTS[document];
  const item = { ...texts, attribute: document, title: texts.label };
  return <DocumentCard item={item} icon={icon} isValid={hasPhoto} onPress={onPress} />;
};

export const DocumentsHeading = () => (
  <Label role="heading" bold size={14} color="dark1" style={useStyles().heading}>
    Upload Dokumen
  </Label>
);

export const choosePhoto = (callback: (photo: UploadFile) => void) =>
  handleOpenImagePicker({ screenType: '', callback });

const useStyles = createUseStyles(({ wp }) => ({ heading: { marginTop: wp(24) } }));
