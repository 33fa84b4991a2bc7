import type { StepName, StepParams } from '@/model/registration';
import { nationalityMixPanelTrack, trackMixpanelPage } from '@/services/analytics';
import { getCurrentRoute, push } from '@/services/navigation';
import { onSessionEnd } from '@/services/session';

/** What `CreateLiveAccount` passes to each step. */
export type StepProps = Omit<StepParams, 'screen'>;

/** For `useSubmit`: once an application has been sent, the user can't go back to these pages. */
export const APPLICATION_FLOW = {
  flow: ['CreateLiveAccountRevamp', 'DocumentListing', 'IdentityData', 'CreateLiveAccountFullCdd'],
  unseenText: 'Pendaftaran Akun Live Anda berhasil dikirim.',
} as const;

export const isEditMode = (mode: string) => mode.includes('edit');

/** Opens a step above the current one, with the mode and what is known of the applicant. */
export const openStep = (
  screen: StepName,
  { typeAccount, nationality_type_id, under21Check, notifUpgradeAttributes }: StepProps,
  more?: Partial<StepProps>,
) => {
  const current: Partial<StepParams> | undefined = getCurrentRoute()?.params;
  // The second tap of a double tap finds the step open already.
  if (current?.screen === screen && current.typeAccount === typeAccount) return;
  push('CreateLiveAccountFullCdd', {
    screen,
    typeAccount,
    nationality_type_id,
    under21Check,
    notifUpgradeAttributes,
    ...more,
  });
};

export const trackStepPage = (page: string, { typeAccount, nationality_type_id, under21Check }: StepProps) =>
  trackMixpanelPage(page, nationalityMixPanelTrack(typeAccount, nationality_type_id, under21Check));

export const stepFlags = {
  /** While this is true, steps that close send no screen views: from the video agreement to the result. */
  qivaEnterSuccessPage: false,
};

onSessionEnd(() => {
  stepFlags.qivaEnterSuccessPage = false;
});
