import { useState } from 'react';
import type { UploadFile } from '@/model/api';
import type { DocumentItem } from '@/model/documents';
import { sameId } from '@/pure/ids';
import { refusalText } from '@/pure/replies';
import { eKycGetUploadAttributes, eKycUploadStore, ekycUpgradeAttr } from '@/services/api/documents';
import { useLoad, useOnFocus } from '@/services/hooks';
import { isInFront, usePage } from '@/services/hooks/front';
import { navigate, pop, useParams } from '@/services/navigation';
import { openCameraScreen } from '@/services/photos';
import { checkOnline, submitRequest } from '@/services/request/submit';
import { showToast } from '@/store/overlays';
import { Page } from '@/ui/page/Page';
import { BaseLoader } from '@/ui/states/BaseLoader';
import { LoadFailed } from '@/ui/states/LoadFailed';
import { PER_CLIENT } from '../form/loadStep';
import { DocumentCard } from '../shared/DocumentCard';
import { LiveAccountProgressRevamp } from '../parts/LiveAccountProgressRevamp';
import { PhotosMissing } from './PhotosMissing';
import { StepButtons } from '../parts/StepButtons';
import { CARD_NAMES, type CardNames, documentAnalytics, listPageName } from './documentAnalytics';
import { useGuidance } from './useGuidance';

/** The photos of an application. Each goes to the server as soon as it is taken. */
export default function DocumentListing() {
  const page = usePage();
  const params = useParams<'DocumentListing'>();
  const { liveAccountType: mode = '', nationality_type_id, under21Check } = params;
  const isCitizen = sameId(nationality_type_id, 1);
  const isEdit = mode.includes('edit');
  const isUpgrade = mode === 'upgrade' || mode === 'upgrade2Account';
  const analytics = documentAnalytics(mode, cddTypeOf(mode), nationality_type_id, under21Check);
  const guidance = useGuidance(analytics);

  const { data, state, reload } = useLoad(
    () => (isUpgrade ? ekycUpgradeAttr() : eKycGetUploadAttributes()),
    { isUpgrade },
    PER_CLIENT,
  );
  useOnFocus((isReturn) => {
    if (isReturn) reload();
    analytics.page(listPageName(mode));
  });
  const cards: DocumentItem[] = (data?.attributes ?? []).map((attribute) =>
    isUpgrade ? attribute : { ...attribute, ...kindOf(attribute.attribute, isCitizen) },
  );

  // The reload after the camera can be answered before the photo is stored.
  const [uploaded, setUploaded] = useState<string[]>([]);
  const isValid = ({ attribute, value }: DocumentItem) => !!value || uploaded.includes(attribute);
  const validCount = cards.filter(isValid).length;

  function open(card: DocumentItem) {
    const names = namesOf(card, mode, isCitizen);
    if (isCitizen) return guidance.open(card, names);
    analytics.page(names.page);
    void openCameraScreen({
      methodType: 'direct-process',
      callback: upload,
      screenType: card.model ?? '',
      item: card,
      screenName: card.screenName ?? '',
      mixpanelTrack: names.page,
    });
  }

  async function upload(photo: UploadFile, card: DocumentItem) {
    analytics.shutter(card);
    pop();
    const outcome = await submitRequest(() => eKycUploadStore({ [card.attribute]: photo }), {
      loader: true,
      successText: `Berhasil melakukan upload ${(card.label ?? '').replace('Upload', '')}`,
      onError: () => {},
    });
    if (outcome.end === 'signedOut') return;
    guidance.close();
    if (outcome.end === 'done') return setUploaded((names) => [...names, card.attribute]);
    showToast(refusalText(outcome.reply) || 'Foto Anda kurang jelas, silakan ulangi.', 'error');
    if (isInFront(page)) open(card);
  }

  const submit = async () => {
    if (!(await checkOnline(submit)) || !isInFront(page)) return;
    if (isEdit) return pop();
    navigate('IdentityData', {
      liveAccountType: mode,
      nationality_type_id: cards[0]?.description?.includes('KITAS') ? 3 : nationality_type_id,
      notifUpgradeAttributes: params.attributesData,
      under21Check,
    });
  };

  const guidancePage = guidance.render(upload);
  if (guidancePage) return guidancePage;
  if (!cards.length) return state === 'loading' ? <BaseLoader /> : <LoadFailed onRetry={reload} />;

  const isReady = isEdit || validCount === cards.length;
  const shown = isEdit
    ? cards.filter(({ attribute }) => params.documentEditData?.includes(attribute))
    : cards;
  return (
    <>
      {!isEdit && (
        <LiveAccountProgressRevamp
          stage="document"
          currentStep={PROGRESS[cards.length]?.[validCount] ?? 0.5}
        />
      )}
      <Page
        bar={
          <StepButtons
            backTestID="btn_back"
            {...(isEdit && { label: 'Simpan Perubahan' })}
            isReady={isReady}
            onPress={() => void submit()}
          />
        }
      >
        {shown.map((card) => (
          <DocumentCard
            key={card.attribute}
            item={card}
            isValid={isValid(card)}
            onPress={() => {
              if (isCitizen) analytics.card(listPageName(mode), namesOf(card, mode, isCitizen));
              open(card);
            }}
          />
        ))}
        {!isReady && <PhotosMissing />}
      </Page>
    </>
  );
}

/** By the number of documents, then by how many have their photo. */
const PROGRESS: Record<number, number[]> = { 1: [0.5, 0.75], 2: [0.5, 0.75, 0.9], 3: [0.5, 0.6, 0.75, 0.9] };

const cddTypeOf = (mode: string) =>
  mode.includes('simple') ? 'Simple' : mode.includes('upgrade') ? 'Upgrade' : 'Standard';

const kindOf = (attribute: string, isCitizen: boolean): Partial<DocumentItem> | undefined => {
  switch (attribute) {
    case 'document_identity':
      return { key: 'ktp', model: 'ktp', screenName: isCitizen ? 'foto_ktp' : 'foto_paspor' };
    case 'document_photo':
      return {
        key: 'selfie-ktp',
        model: 'selfie',
        screenName: isCitizen ? 'foto_selfie_ktp' : 'foto_selfie_paspor',
      };
    case 'document_other_1':
      return { key: 'npwp', screenName: 'foto_npwp_kk' };
  }
};

const namesOf = ({ key }: DocumentItem, mode: string, isCitizen: boolean): CardNames => {
  if (mode.includes('upgrade')) return CARD_NAMES[isCitizen ? 'upgradeNpwp' : 'upgradeKitas'];
  if (key === 'ktp') return CARD_NAMES[isCitizen ? 'ktp' : 'passport'];
  if (key === 'selfie-ktp') return CARD_NAMES[isCitizen ? 'selfieKtp' : 'selfiePassport'];
  return key === 'npwp' ? CARD_NAMES[isCitizen ? 'npwp' : 'kitas'] : { page: '' };
};
