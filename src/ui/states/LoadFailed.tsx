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
  // The server may have refused: only a device that is offline is told to look at its connection.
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
