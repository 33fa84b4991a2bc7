import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { Fields } from '@/model/api';
import type { SelectOption } from '@/model/options';

/** What the profile editor loads: the client's attributes, and the choices of its select fields. */
interface ProfileEditState {
  profileAttributes: Fields | null;
  genderSelects: SelectOption[];
  identitySelects: SelectOption[];
  maritalSelects: SelectOption[];
  homeTypeSelects: SelectOption[];
  jobTypeSelects: SelectOption[];
  purposeSelects: SelectOption[];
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
