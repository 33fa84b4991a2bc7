import { useEffect } from 'react';
import { trackMixpanelPage } from '@/services/analytics';
import { useLoad } from '@/services/hooks';
import { useParams } from '@/services/navigation';
import { useAppSelector } from '@/store';
import { BaseLoader } from '@/ui/states/BaseLoader';
import { LoadFailed } from '@/ui/states/LoadFailed';
import { useHeader } from '@/ui/page/useHeader';
import { EmergencyContactEdit } from './forms/EmergencyContactEdit';
import { InvestmentPurpose } from './forms/InvestmentPurpose';
import { JobEdit } from './forms/JobEdit';
import { ProfileEdit } from './forms/ProfileEdit';
import { getInitialEditProfile } from './profileData';

const FORMS = {
  personal: { Form: ProfileEdit, title: 'EditProfile', tracked: 'personal' },
  job: { Form: JobEdit, title: 'edit_job', tracked: 'employement' },
  emergency: { Form: EmergencyContactEdit, title: 'edit_emergency', tracked: 'emergency' },
  purpose: { Form: InvestmentPurpose, title: 'EditProfile', tracked: 'purpose' },
} as const;

const EditProfileForm = () => {
  const { editType } = useParams<'EditProfileForm'>();
  const entry = editType && FORMS[editType];
  const tracked = entry?.tracked;
  // A form without the stored values would overwrite them all.
  const isLoaded = useAppSelector(({ updateProfileReducer }) => !!updateProfileReducer.profileAttributes);
  const { state, reload } = useLoad(getInitialEditProfile, isLoaded ? null : undefined);
  useHeader({ translateKey: entry?.title ?? 'EditProfile' });
  useEffect(
    () => void trackMixpanelPage('Other Profile View Detail', { 'Edit Profile': tracked }),
    [tracked],
  );

  if (!entry) return null;
  if (isLoaded) return <entry.Form />;
  return state === 'failed' ? <LoadFailed onRetry={reload} /> : <BaseLoader />;
};

export default EditProfileForm;
