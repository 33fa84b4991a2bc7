import { useEffect, useState } from 'react';
import { type BiometryType, getSensor } from './biometricKey';

/** The device's biometry type, once it is known. */
export const useSensor = () => {
  const [sensor, setSensor] = useState<BiometryType>();
  useEffect(() => void getSensor().then(setSensor), []);
  return sensor;
};
