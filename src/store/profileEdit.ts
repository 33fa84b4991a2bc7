import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { NamedEntry } from '@/model/forms';
import type { ProfileAttributes, ProfileValues } from '@/model/profile';

/** What the profile's pages load together: the client's attributes, and the options for their values. */
export interface ProfileEditState {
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
  reducers: {
    setProfileEdit: (_state, { payload }: PayloadAction<ProfileEditState>) => payload,
    /** Values that the server has accepted, ahead of the next load. */
    setProfileValues: ({ profileAttributes }, { payload }: PayloadAction<ProfileValues>) => {
      if (!profileAttributes) return;
      const { attributes } = profileAttributes;
      for (const [name, value] of Object.entries(payload)) attributes[name] = { ...attributes[name], value };
    },
  },
});

export const { setProfileEdit, setProfileValues } = profileEdit.actions;
