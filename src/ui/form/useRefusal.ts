import { useState } from 'react';
import { useTimeout } from '@/services/hooks';
import { isInFront, usePage } from '@/services/hooks/front';
import { alertError } from '@/store/overlays';

const LINGERS_MS = 1000;

/**
 * The server's refusal of a field's value. It stays while that value does, and for a second after a change. An alert
 * tells of it when the page has been left.
 */
export const useRefusal = (value: unknown) => {
  const page = usePage();
  const [refusal, setRefusal] = useState<{ value: unknown; text: string }>();
  const isOutdated = !!refusal && refusal.value !== value;
  useTimeout(() => setRefusal(undefined), isOutdated ? LINGERS_MS : null, value);
  const refuse = (text: string) => {
    setRefusal({ value, text });
    if (text && !isInFront(page)) alertError(text);
  };
  return [refusal?.text ?? '', refuse] as const;
};
