import { useEffect, useState } from 'react';
import { type BiometryType, getSensor } from './biometricKey';

/** What the device recognises its user by, once that is known. */
export const useSensor = () => {
  const [sensor, setSensor] = useState<BiometryType>();
  useEffect(() => void getSensor().then(setSensor), []);
  return sensor;
};
