import type { ProfileValues } from '@/model/profile';
import { DONE, isDone } from '@/pure/replies';
import { liveAttributes } from '@/services/api/registration';
import { getProfileEdit, updateProfile } from '@/services/api/user';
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

/** Loads the profile with the lists that its values name. It stores all of them or nothing. */
export const getInitialEditProfile = async () => {
  const load = (latestLoad += 1);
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

/** Accepted values are held at once: a form that opens before the reload must not send the old ones back. */
export const saveProfile = async (values: ProfileValues) => {
  const reply = await updateProfile(values);
  if (isDone(reply)) {
    store.dispatch(setProfileValues(values));
    getInitialEditProfile().catch(() => {});
  }
  return reply;
};
