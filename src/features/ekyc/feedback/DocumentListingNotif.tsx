import { useState } from 'react';
import type { UploadFile } from '@/model/api';
import type { DocumentItem } from '@/model/documents';
import { mapAttributesToForm } from '@/pure/forms';
import { sameId } from '@/pure/ids';
import { eKycGetNotifStore } from '@/services/api/documents';
import { useOnFocus, useSubmit } from '@/services/hooks';
import { type ParamsOf, pop, reset, useParams } from '@/services/navigation';
import { openCameraScreen } from '@/services/photos';
import { useAppSelector } from '@/store';
import { userSelector } from '@/store/selectors';
import { Page } from '@/ui/page/Page';
import { NoResultContent } from '@/ui/states/NoResultContent';
import { CARD_NAMES, documentAnalytics, listPageName } from '../documents/documentAnalytics';
import { PhotosMissing } from '../documents/PhotosMissing';
import { useGuidance } from '../documents/useGuidance';
import { DocumentCard } from '../shared/DocumentCard';
import { StepButtons } from '../parts/StepButtons';
import { feedbackIds } from './feedbackIds';
import { PHOTOS_SENT } from './SuksesReupload';

const GUARDIAN_CARD = 'ktp_orang_tua_wali';

/** The documents that can be asked for again, in the order of their cards. */
const KINDS: DocumentItem[] = [
  { attribute: 'document_identity', key: 'ktp', model: 'ktp' },
  { attribute: 'document_photo', key: 'selfie-ktp', model: 'selfie' },
  { attribute: 'document_other_1', key: 'npwp' },
  { attribute: GUARDIAN_CARD, key: 'ktp', model: 'ktp' },
];

/** New photos in place of those that the back office couldn't use. They are sent together. */
export default function DocumentListingNotif() {
  const params = useParams<'DocumentListingNotif'>();
  // A link can bring another request to the open page, which mustn't inherit this one's photos.
  return <Photos key={params.attributesData?.id} {...params} />;
}

const Photos = ({
  liveAccountType = '',
  nationality_type_id,
  attributesData,
}: Partial<ParamsOf<'DocumentListingNotif'>>) => {
  const isUnder21 = useAppSelector((state) => userSelector(state).info_account?.is_age_under_21);
  const analytics = documentAnalytics(liveAccountType, 'Upgrade', nationality_type_id, isUnder21);
  const guidance = useGuidance(analytics);
  useOnFocus((isReturn) => isReturn || analytics.page(listPageName(liveAccountType)));

  const attributes = attributesData?.attributes ?? [];
  const cards = KINDS.flatMap((kind) => {
    const asked = attributes.find(({ attribute }) => attribute === kind.attribute);
    return asked ? [{ ...kind, ...asked }] : [];
  });
  const [photos, setPhotos] = useState<Record<string, UploadFile>>({});

  const keep = (photo: UploadFile, card: DocumentItem) => {
    analytics.shutter(card);
    setPhotos((taken) => ({ ...taken, [card.attribute]: photo }));
    pop();
    guidance.close();
  };

  const open = (card: DocumentItem) => {
    if (card.attribute === GUARDIAN_CARD)
      return void openCameraScreen({
        methodType: 'direct-process',
        callback: keep,
        screenType: card.model,
        item: card,
      });
    const supporting = sameId(nationality_type_id, 1) ? 'upgradeNpwp' : 'kitas';
    const names = CARD_NAMES[card.key === 'ktp' ? 'ktp' : card.key === 'npwp' ? supporting : 'selfieKtp'];
    analytics.card('Upgrade Account Upload Photo', names);
    guidance.open(card, names);
  };

  const [send, isSubmitting] = useSubmit(
    () =>
      eKycGetNotifStore(
        { ...photos, ...feedbackIds(mapAttributesToForm(attributes)) },
        { id: attributesData?.id ?? '' },
      ),
    {
      loader: true,
      flow: ['NotificationDetail', 'DocumentListingNotif'],
      unseenText: PHOTOS_SENT,
      onDone: () => reset('SuksesReupload'),
    },
  );

  if (!cards.length)
    return (
      <NoResultContent
        alone
        image="noOrderHistory"
        title="Tidak Ada Dokumen yang Diminta"
        subTitle="Dokumen Anda mungkin sudah kami terima. Hasilnya kami sampaikan lewat notifikasi."
      />
    );
  const isReady = cards.every(({ attribute }) => photos[attribute]);
  return (
    guidance.render(keep) ?? (
      <Page
        bar={
          <StepButtons
            backTestID="btn_back"
            label="Kirim"
            isReady={isReady}
            isSubmitting={isSubmitting}
            onPress={send}
          />
        }
      >
        {cards.map((card) => (
          <DocumentCard
            key={card.attribute}
            item={card}
            isValid={!!photos[card.attribute]}
            onPress={() => open(card)}
          />
        ))}
        {!isReady && <PhotosMissing />}
      </Page>
    )
  );
};
