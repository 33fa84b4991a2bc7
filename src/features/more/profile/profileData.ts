import type { ApiReply } from '@/model/api';
import type { ProfileValues } from '@/model/profile';
import { DONE, isDone } from '@/pure/replies';
import { liveAttributes } from '@/services/api/registration';
import { getProfileEdit, updateProfile } from '@/services/api/user';
import { latestSave, trackSave } from '@/services/request/saves';
import { store } from '@/store';
import { setProfileEdit, setProfileValues } from '@/store/profileEdit';

const LISTS = [
  'personalgender',
  'personalidentitytype',
  'personalmaritaltype',
  'personalhometype',
  'jobtype',
  'purposeaccounttype',
] as const;

let latestLoad = 0;

/** Loads the profile and the lists that its values are chosen from. Stores either all of them or nothing. */
export const getInitialEditProfile = async () => {
  const load = (latestLoad += 1);
  await latestSave(updateProfile);
  const replies = await Promise.all([getProfileEdit(), ...LISTS.map((type) => liveAttributes({ type }))]);
  const [profile, ...lists] = replies;
  const failed = replies.findIndex((reply) => !isDone(reply));
  if (failed >= 0) return replies[failed];
  if (!profile?.data?.attributes || !lists.every((reply) => reply?.data)) return { status: 0 };

  // An older load would bring back the values from before a save.
  if (load !== latestLoad) return DONE;
  const list = (type: (typeof LISTS)[number]) => lists[LISTS.indexOf(type)]?.data ?? [];
  store.dispatch(
    setProfileEdit({
      profileAttributes: profile.data,
      genderSelects: list('personalgender'),
      identitySelects: list('personalidentitytype'),
      maritalSelects: list('personalmaritaltype'),
      homeTypeSelects: list('personalhometype'),
      jobTypeSelects: list('jobtype'),
      purposeSelects: list('purposeaccounttype'),
    }),
  );
  return DONE;
};

export type ProfileUpdate = (values: ProfileValues) => Promise<ApiReply | undefined>;

/**
 * Stores the values before the reply comes, so that a form opened meanwhile doesn't send the former ones
 * back. A failure restores the former values.
 */
export const saveProfile = async (values: ProfileValues, update: ProfileUpdate = updateProfile) => {
  const { attributes = {} } = store.getState().updateProfileReducer.profileAttributes ?? {};
  const former = Object.fromEntries(
    Object.keys(values).map((name) => [name, attributes[name]?.value ?? null]),
  );
  const end = (isAccepted: boolean) => {
    if (!isAccepted) store.dispatch(setProfileValues(former));
    getInitialEditProfile().catch(() => {});
  };
  store.dispatch(setProfileValues(values));
  try {
    const reply = await trackSave(updateProfile, update(values));
    if (reply) end(isDone(reply));
    return reply;
  } catch (failure) {
    end(false);
    throw failure;
  }
};
