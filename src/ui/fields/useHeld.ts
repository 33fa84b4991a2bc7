import { useState } from 'react';

/** A value that the user changes in the field and that becomes the screen's whenever that one changes. */
export const useHeld = <Value>(given: Value) => {
  const [held, setHeld] = useState({ given, value: given });
  if (held.given !== given) setHeld({ given, value: given });
  return [held.value, (value: Value) => setHeld({ given, value })] as const;
};
