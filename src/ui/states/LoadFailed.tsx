import { NoResultContent } from './NoResultContent';

interface LoadFailedProps {
  onRetry?: () => void;
  alone?: boolean;
  isDark?: boolean;
}

/** Replaces a whole page or list that failed to load. For a section of a page, see `NotLoaded`. */
export const LoadFailed = ({ onRetry, ...look }: LoadFailedProps) => (
  <NoResultContent
    {...look}
    image="offline"
    title="Data belum dapat dimuat"
    subTitle="Periksa koneksi internet Anda, lalu coba lagi."
    pageButton={onRetry && { label: 'Coba Lagi', onPress: onRetry }}
  />
);
