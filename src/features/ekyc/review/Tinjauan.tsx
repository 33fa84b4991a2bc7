import { useEffect, useEffectEvent, useState } from 'react';
import type { StepParams } from '@/model/registration';
import { nationalityMixPanelTrack, trackMixpanelPage } from '@/services/analytics';
import { isInFront, usePage } from '@/services/hooks/front';
import { push } from '@/services/navigation';
import { openAlert } from '@/store/overlays';
import { VariantButton } from '@/ui/buttons/VariantButton';
import { Checkbox } from '@/ui/fields/Checkbox';
import { Page } from '@/ui/page/Page';
import { useSizes } from '@/ui/sizes';
import { LiveAccountProgressRevamp } from '../parts/LiveAccountProgressRevamp';
import { StepButtons } from '../parts/StepButtons';
import type { StepProps } from '../stepRoute';
import { FoldedCard, ReviewCards } from './ReviewCards';
import { ReviewFrame } from './ReviewFrame';
import { useReview } from './useReview';

/** All of the application once more, before the video agreement. */
export const Tinjauan = ({ typeAccount: dataType }: StepProps) => {
  const { wp } = useSizes();
  const page = usePage();
  const { review, identityType, under21Check, state, reload } = useReview();
  const [isAgreed, setAgreed] = useState(true);

  const trackPage = useEffectEvent(() =>
    trackMixpanelPage(
      'Create Live Review Data',
      nationalityMixPanelTrack(dataType, identityType, under21Check),
    ),
  );
  useEffect(() => {
    if (review) trackPage();
  }, [review]);

  const open = (step: StepParams) => isInFront(page) && push('CreateLiveAccountFullCdd', step);
  const next = () =>
    isAgreed
      ? open({
          screen: 'PerjanjianVideo',
          typeAccount: dataType,
          under21Check,
          nationality_type_id: identityType,
        })
      : openAlert({
          type: 'ERROR_ALERT',
          description: 'Sebelum lanjut, Anda perlu menyetujui perjanjian yang tertera.',
        });

  return (
    <ReviewFrame state={state} reload={reload}>
      {review && (
        <>
          <LiveAccountProgressRevamp stage="agreement" currentStep={0.95} />
          <Page bar={<StepButtons onPress={next} />}>
            <ReviewCards review={review} mode={dataType} under21Check={under21Check} />
            <FoldedCard title="Dokumen Perjanjian">
              <Checkbox
                label="Saya telah membaca dan menyetujui syarat dan ketentuan QIVA"
                value={isAgreed}
                onCheckChange={setAgreed}
              />
              <VariantButton
                noGradient
                label="Baca Lagi"
                rootStyle={{ height: wp(40) }}
                onPress={() => open({ screen: 'Perjanjian', typeAccount: 'full' })}
              />
            </FoldedCard>
          </Page>
        </>
      )}
    </ReviewFrame>
  );
};
