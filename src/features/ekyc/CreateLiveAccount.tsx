import { useNavigation } from '@react-navigation/native';
import { type ComponentType, useEffect, useLayoutEffect, useState } from 'react';
import type { StepName } from '@/model/registration';
import { useParams } from '@/services/navigation';
import type { TextKey } from '@/texts';
import { Perjanjian } from './agreements/Perjanjian';
import { PerjanjianVideo } from './agreements/PerjanjianVideo';
import { DataDomisili } from './older/DataDomisili';
import { UnggahDokumen } from './older/UnggahDokumen';
import { Tinjauan } from './review/Tinjauan';
import { TinjauanSecond } from './review/TinjauanSecond';
import { reportStep } from './screenViews';
import { isEditMode, type StepProps } from './stepRoute';
import { DaftarHarta } from './steps/DaftarHarta';
import { DataPekerjaan } from './steps/DataPekerjaan';
import { DataPribadi } from './steps/DataPribadi';
import { InformasiBank } from './steps/InformasiBank';
import { KontakDarurat } from './steps/KontakDarurat';
import { Tujuan } from './steps/Tujuan';

const STEPS: Partial<Record<StepName, ComponentType<StepProps>>> = {
  // The data steps
  DataPribadi,
  Tujuan,
  DataPekerjaan,
  InformasiHarta: DaftarHarta,
  KontakDarurat,
  InformasiBank,

  // Older steps, which nothing opens at present
  DataDomisili,
  UnggahDokumen,

  // Agreements and review
  Perjanjian,
  Tinjauan,
  TinjauanSecond,
  PerjanjianVideo,
};

/** The other steps keep the route's own title. */
const TITLES: Partial<Record<StepName, [title: TextKey, editTitle?: TextKey]>> = {
  DataPribadi: ['dataPribadi', 'edit_dataPribadi'],
  Tujuan: ['tujuan', 'edit_tujuan'],
  DataPekerjaan: ['dataPekerjaan', 'edit_dataPekerjaan'],
  InformasiHarta: ['informasiHarta', 'edit_informasiHarta'],
  KontakDarurat: ['kontakDarurat', 'edit_kontakDarurat'],
  InformasiBank: ['bankInformation', 'edit_bankInformation'],
  Tinjauan: ['tinjauan'],
  TinjauanSecond: ['tinjauan2Second'],
  PerjanjianVideo: ['perjanjianVideo'],
};

/** One step of the application. Each step pushes this route again, so going back walks through them. */
export default function CreateLiveAccount() {
  const navigation = useNavigation();
  const [params] = useState(useParams<'CreateLiveAccountFullCdd'>());
  const { screen, typeAccount = '', ...props } = params;
  const [title, editTitle = title] = (screen && TITLES[screen]) ?? [];
  const translateKey = isEditMode(typeAccount) ? editTitle : title;

  useLayoutEffect(() => {
    if (translateKey) navigation.setOptions({ translateKey });
  }, [navigation, translateKey]);
  useEffect(() => reportStep(params), [params]);

  const Step = screen && STEPS[screen];
  return Step ? <Step {...props} typeAccount={typeAccount} /> : null;
}
