import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { NamedEntry } from '@/model/forms';
import type { ProfileAttributes } from '@/model/profile';

/** What the profile's pages load together: the client's attributes, and the options that their values name. */
interface ProfileEditState {
  profileAttributes: ProfileAttributes | null;
  genderSelects: NamedEntry[];
  identitySelects: NamedEntry[];
  maritalSelects: NamedEntry[];
  homeTypeSelects: NamedEntry[];
  jobTypeSelects: NamedEntry[];
  purposeSelects: NamedEntry[];
}

const initialState: ProfileEditState = {
  profileAttributes: null,
  genderSelects: [],
  identitySelects: [],
  maritalSelects: [],
  homeTypeSelects: [],
  jobTypeSelects: [],
  purposeSelects: [],
};

export const profileEdit = createSlice({
  name: 'profileEdit',
  initialState,
  reducers: { setProfileEdit: (_state, { payload }: PayloadAction<ProfileEditState>) => payload },
});

export const { setProfileEdit } = profileEdit.actions;
