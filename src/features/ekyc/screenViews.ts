import type { StepName, StepParams } from '@/model/registration';
import { trackScreenView } from '@/services/analytics';
import { tracks } from '@/services/navigation/tracks';
import { stepFlags } from './stepRoute';

/** The steps of each mode that has screen views, in the order in which analytics numbers them. */
const VIEWS: Record<string, Partial<Record<StepName, string>>> = {
  full: {
    DataPribadi: tracks.fullCddDataPribadi,
    DataDomisili: tracks.fullCddDataDomisili,
    Tujuan: tracks.fullCddTujuan,
    DataPekerjaan: tracks.fullCddDataPekerjaan,
    InformasiHarta: tracks.fullCddInformasiHarta,
    KontakDarurat: tracks.fullCddKontakDarurat,
    InformasiBank: tracks.fullCddInformasiBank,
    UnggahDokumen: tracks.fullCddUnggahDokumen,
    Perjanjian: tracks.fullCddPerjanjian,
    Tinjauan: tracks.fullCddTinjauan,
    PerjanjianVideo: tracks.fullCddPerjanjianVideo,
  },
  simple: {
    DataPribadi: tracks.simpleCddDataPribadi,
    DataDomisili: tracks.simpleCddDataDomisili,
    Tujuan: tracks.simpleCddTujuan,
    DataPekerjaan: tracks.simpleCddDataPekerjaan,
    InformasiBank: tracks.simpleInformasiBank,
    UnggahDokumen: tracks.simplecddUnggahDocument,
    Perjanjian: tracks.simpleCddPerjanjian,
  },
  upgrade: {
    DataPribadi: tracks.upgradeCddDataPribadi,
    DataPekerjaan: tracks.upgradeCddDataPekerjaan,
    InformasiHarta: tracks.upgradeCddInformasiHarta,
    KontakDarurat: tracks.upgradeCddKontakDarurat,
    UnggahDokumen: tracks.upgradeCddUnggahDokumen,
    PerjanjianVideo: tracks.upgradeCddPerjanjianVideo,
  },
};

const send = (name?: string) => {
  if (name && !stepFlags.qivaEnterSuccessPage) trackScreenView(name);
};

/** Sends the screen view of a step. The returned function, called on leaving, sends the previous step's. */
export const reportStep = ({ screen, typeAccount = '', previousScreenName }: Partial<StepParams>) => {
  const views = Object.entries(VIEWS[typeAccount] ?? {});
  const index = views.findIndex(([step]) => step === screen);
  const isOverItself = screen === 'Perjanjian' && previousScreenName === screen;
  send(views[index]?.[1]);
  return () => send(views[isOverItself ? index : index - 1]?.[1]);
};
