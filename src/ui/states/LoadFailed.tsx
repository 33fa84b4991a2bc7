import { NoResultContent } from './NoResultContent';

/** Replaces a whole page or list that failed to load. For a section of a page, see `NotLoaded`. */
export const LoadFailed = ({ onRetry, alone }: { onRetry: () => void; alone?: boolean }) => (
  <NoResultContent
    alone={alone}
    image="productsMissing"
    title="Data belum dapat dimuat"
    subTitle="Periksa koneksi internet Anda, lalu coba lagi."
    pageButton={{ label: 'Coba Lagi', onPress: onRetry }}
  />
);
