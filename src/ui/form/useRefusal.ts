import { useState } from 'react';
import { useTimeout } from '@/services/hooks';

const LINGERS_MS = 1000;

/** The server's refusal of a field's value. It disappears a second after the value has changed. */
export const useRefusal = (value: unknown) => {
  const [refusal, setRefusal] = useState<{ value: unknown; text: string }>();
  const isOutdated = !!refusal && refusal.value !== value;
  useTimeout(() => setRefusal(undefined), isOutdated ? LINGERS_MS : null, value);
  const refuse = (text: string) => setRefusal({ value, text });
  return [refusal?.text ?? '', refuse] as const;
};
