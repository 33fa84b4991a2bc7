import type { ApiReply } from '@/model/api';
import type { OtpChannel } from '@/services/api/auth';
import { reset } from '@/services/navigation';
import { showToast } from '@/store/overlays';

interface SentCode {
  /** The number or address, masked. */
  to?: string;
  /** The resend cooldown, in seconds. */
  wait?: number;
}

/** What a one-time code is for: how it is sent and checked, and what follows. */
export interface CodeFlow {
  send: (channel: OtpChannel) => Promise<ApiReply<SentCode> | undefined>;
  /** Handles a failed send, in place of the usual alert. */
  onNotSent?: (text: string, reply: ApiReply | undefined) => void;
  check: (code: string, channel: OtpChannel) => Promise<ApiReply | undefined>;
  finish: (channel: OtpChannel) => void;
  /** Called after the user has been told that the code was refused. */
  onRefused?: (reply: ApiReply | undefined) => void;
  /**
   * Called when a code is refused after a check without a reply, which may have accepted it. Opens the page
   * that shows whether it did.
   */
  onUsed?: () => void;
  /** Above the boxes, in place of the usual title. */
  title?: string;
  /** The address to prove, masked. Its code goes out as soon as the page opens, and by no other channel. */
  newEmail?: string;
  /** The fallback address for users who no longer have the phone number. */
  email?: string;
  /** Marks the boxes red after every refusal, not only after one of the code itself. */
  isStrict?: boolean;
  /** Tracks the page view, or the choice of a channel. */
  track?: (via?: string) => void;
}

/** Normalizes the replies: each operation reports the code's recipient differently. */
export const toSentCode = async <Data>(
  answer: Promise<ApiReply<Data> | undefined>,
  read: (data?: Data) => SentCode,
): Promise<ApiReply<SentCode> | undefined> => {
  const reply = await answer;
  return reply && { ...reply, data: read(reply.data) };
};

/** The `onUsed` for users who haven't signed in yet. */
export const tryNewPassword = () => {
  showToast('Kode Anda mungkin sudah diterima. Silakan coba login dengan password baru Anda.', 'info');
  reset('Login');
};
