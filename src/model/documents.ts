import type { TextKey } from '@/texts';
import type { UploadFile } from './api';
import type { FormAttribute } from './forms';

/** How to photograph a document. */
export type Guideline = {
  title?: string;
  /** HTML. */
  content?: string;
  images_valid?: { png_2x?: string }[];
  images_invalid?: { png_2x?: string }[];
};

/** A document that the server asks for, with what the app knows of its kind. */
export type DocumentItem = FormAttribute & {
  /** The test id of its card, in spite of the name. */
  title?: string;
  key?: 'ktp' | 'selfie-ktp' | 'npwp';
  /** The camera's `screenType`. */
  model?: string;
  /** The camera's title. */
  screenName?: TextKey;
  track?: string;
  /** The page name of its analytics events. */
  mixpanelTrack?: string;
};

export interface CameraRequest<Item = object> {
  /** "selfie" takes the front camera. Both "selfie" and "ktp" draw an outline over the picture. */
  screenType?: string;
  callback?(photo: UploadFile, item: Item): void;
  /** With "direct-process" there is no preview, and the callback has to close the camera. */
  methodType?: 'preview-capture' | 'direct-process';
  /** Handed back to the callback, with `mixpanelTrack` written into it. */
  item?: Item;
  screenName?: TextKey | '';
  mixpanelTrack?: string;
  dataParameter?: { track?: string } | null;
}
