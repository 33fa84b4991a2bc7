import { createSlice } from '@reduxjs/toolkit';
import type { UploadFile } from '@/model/api';
import type { SelectGroup, SelectGroupEntry, SelectOption } from '@/model/options';
import { keyReducers, closed, type Sheet } from '../keyReducers';

/** Pickers and detail sheets, shown over any screen. */
export interface PickersState {
  selectBottomSheet: SelectRequest & Sheet;
  selectHeaderBottomSheet: GroupedSelectRequest & Sheet;
  datepickerBottomSheet: DateRequest & Sheet;
  timePickerBottomSheet: TimeRequest & Sheet;
  menuBottomSheet: { items: MenuItem[]; titleMenu: string } & Sheet;
  imageSourceModal: ImageRequest & Sheet;
  tooltipBottomSheet: { dataContent: string } & Sheet;
  zoomImageModal: { img: string; grayMode: boolean; height: number | null } & Sheet;
}

export interface SelectRequest {
  items: SelectOption[];
  selectedItem?: SelectOption['value'] | null;
  stateCallback: (value: SelectOption['value']) => void;
  placeholder?: string;
  titleBottomSheet?: string;
  /** Adds the button that leads to a new bank account. */
  bottomButton?: boolean;
}

interface GroupedSelectRequest {
  items: SelectGroup[];
  selectedItem?: SelectGroupEntry | null;
  stateCallback: (entry: SelectGroupEntry) => void;
}

export interface DateRequest {
  date: Date;
  stateCallback: (date: Date) => void;
  mode?: 'date' | 'time' | 'datetime';
  maximumDate?: Date | number | string | false;
  minimumDate?: Date | number | string | false;
  intervalMinutes?: number | false;
  textColor?: string;
}

export interface TimeRequest {
  timeData: string;
  timeUpdater: (time: string) => void;
  /** By default the quarter hours that are left today. */
  dataTimes?: SelectOption[];
}

interface MenuItem {
  label: string;
  handlePress: () => void;
}

export interface ImageRequest {
  /** Which camera, and which frame is drawn over its picture. */
  screenType?: string;
  callback: (image: UploadFile) => void;
  dataParameter?: { track?: string } | null;
}

const nothing = () => {};

const initialState: PickersState = {
  selectBottomSheet: { ...closed, items: [], stateCallback: nothing },
  selectHeaderBottomSheet: { ...closed, items: [], stateCallback: nothing },
  datepickerBottomSheet: { ...closed, date: new Date(), stateCallback: nothing },
  timePickerBottomSheet: { ...closed, timeData: '', timeUpdater: nothing },
  menuBottomSheet: { ...closed, items: [], titleMenu: '' },
  imageSourceModal: { ...closed, callback: nothing },
  tooltipBottomSheet: { ...closed, dataContent: '' },
  zoomImageModal: { ...closed, img: '', grayMode: false, height: null },
};

const { merge, open, close, hide } = keyReducers(initialState);

export const pickers = createSlice({
  name: 'pickers',
  initialState,
  reducers: {
    openSelectBottomSheet: open('selectBottomSheet'),
    closeSelectBottomSheet: close('selectBottomSheet'),
    openHeaderBottomSheet: open('selectHeaderBottomSheet'),
    closeHeaderBottomSheet: close('selectHeaderBottomSheet'),
    openDatepickerBottomSheet: open('datepickerBottomSheet'),
    closeDatepickerBottomSheet: close('datepickerBottomSheet'),
    openTimepickerBottomSheet: open('timePickerBottomSheet'),
    closeTimepickerBottomSheet: close('timePickerBottomSheet'),
    openMenuBottomSheet: open('menuBottomSheet'),
    closeMenuBottomSheet: hide('menuBottomSheet'),
    openImageSourceModal: open('imageSourceModal'),
    closeImageSourceModal: close('imageSourceModal'),
    openTooltipBottomSheet: open('tooltipBottomSheet'),
    closeTooltipBottomSheet: close('tooltipBottomSheet'),
    setZoomimageModal: merge('zoomImageModal'),
  },
});

export const {
  openSelectBottomSheet,
  closeSelectBottomSheet,
  openHeaderBottomSheet,
  closeHeaderBottomSheet,
  openDatepickerBottomSheet,
  closeDatepickerBottomSheet,
  openTimepickerBottomSheet,
  closeTimepickerBottomSheet,
  openMenuBottomSheet,
  closeMenuBottomSheet,
  openImageSourceModal,
  closeImageSourceModal,
  openTooltipBottomSheet,
  closeTooltipBottomSheet,
  setZoomimageModal,
} = pickers.actions;
