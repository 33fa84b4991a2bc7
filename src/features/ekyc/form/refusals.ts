import { useState } from 'react';
import type { ApiReply } from '@/model/api';
import { firstError, refusalText } from '@/pure/replies';
import { useDebounce, useDidUpdateEffect } from '@/services/hooks';

const QUIET_MS = 1000;

/** The server's error for a phone number. Cleared a second after the number changes. */
export const usePhoneError = (phone: unknown) => {
  const [error, setError] = useState('');
  useDidUpdateEffect(() => setError(''), [useDebounce(phone, QUIET_MS)]);
  return [error, setError] as const;
};

export const isRefusalOf = (name: string | undefined, reply: ApiReply | undefined) =>
  !!name && firstError(reply)?.attribute === name;

/** The identity and personal forms show only the text of a list of errors. */
export const listedRefusalText = (reply: ApiReply | undefined) =>
  (Array.isArray(reply?.errors) && refusalText(reply)) || 'Isi data dengan benar';
