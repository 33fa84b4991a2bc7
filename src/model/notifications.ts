import type { Id } from './api';

export type NotificationListItem = {
  id: Id;
  subject: string;
  created_date: string;
  /** 1 once it was read. */
  is_open?: Id;
  /** HTML. */
  message: string;
};

export type NotificationGroups = {
  today?: NotificationListItem[];
  yesterday?: NotificationListItem[];
  older?: NotificationListItem[];
  /** How many older notifications all pages hold together. */
  older_info?: { totalCount: number };
};

/** What the back office asks the client to send again. */
export type FeedbackData = {
  pending_type: 'upgrade_account' | 'reupload_document' | 'pending_data_bank' | 'referral' | string;
  account?: string;
  account_mode?: string;
  nationality_type_id?: Id;
  kyc_task_id?: Id;
  live_account_process_id?: Id;
  live_id?: Id;
  referral_id?: Id;
  pending_fields?: string[];
};

export type NotificationView = {
  id: Id;
  is_open?: boolean | number;
  has_feedback?: boolean | number;
  feedback_data?: FeedbackData;
  attributes?: { attribute: string; value: unknown }[];
  detail?: { created_date?: string };
};

/** What a notification is about. The fields of `detail` depend on the type. */
export type NotificationViewDetail = { type: string; detail?: Record<string, string | number | undefined> };

export type NotificationTypeSetting = {
  notification_type_id: number;
  notification_type_label: string;
  is_push_notification: boolean | number;
  is_whatsapp_notification: boolean | number;
  /** Only for trading signals: for how many products the client gets them. */
  total_symbol_active?: number;
  details?: { name: string; symbols: { code: string; name: string; active: number }[] }[];
  file_image_test_notification?: string;
};

/** What the app reads of a push message. */
export type PushMessage = {
  data?: {
    refresh_account?: string;
    is_local_notification?: string;
    slug?: string;
    /** For "card_removal": the client's encrypted id, "demo" or an account, and the card's campaign. */
    trid?: string;
    account?: string;
    campaign_id?: string;
    deeplink_path?: string;
  };
  notification?: { title?: string; body?: string };
};

export type PushListeners = Record<'onForeground' | 'onOpened', (message: PushMessage) => void>;
