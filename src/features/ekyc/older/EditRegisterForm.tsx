import { useParams } from '@/services/navigation';
import IdentityData from '../identity/IdentityData';

const SECTIONS = [
  'fotoDokumen',
  'dataIdentitas',
  'dataPribadi',
  'tujuan',
  'dataPekerjaan',
  'informasiHarta',
  'kontakDarurat',
  'InformasiBank',
];

/** Every section of an application is edited in the identity form. */
export default function EditRegisterForm() {
  const { editType = '' } = useParams<'EditRegisterForm'>();
  return SECTIONS.includes(editType) && <IdentityData />;
}
