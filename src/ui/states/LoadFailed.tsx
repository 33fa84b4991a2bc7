import { useEffect, useState } from 'react';
import { isOnline } from '@/platform/network';
import { NoResultContent } from './NoResultContent';

interface LoadFailedProps {
  onRetry?: () => void;
  alone?: boolean;
  isDark?: boolean;
}

/** Replaces a whole page or list that failed to load. For a section of a page, see `NotLoaded`. */
export const LoadFailed = ({ onRetry, ...look }: LoadFailedProps) => {
  // The text mentions the connection only if the device is offline: the server may have refused.
  const [isOffline, setOffline] = useState(false);
  useEffect(() => void isOnline().then((isConnected) => !isConnected && setOffline(true)), []);
  return (
    <NoResultContent
      {...look}
      image={isOffline ? 'offline' : 'failure'}
      title="Data belum dapat dimuat"
      subTitle={isOffline ? 'Periksa koneksi internet Anda, lalu coba lagi.' : 'Silakan coba lagi.'}
      pageButton={onRetry && { label: 'Coba Lagi', onPress: onRetry }}
    />
  );
};
