import { wp } from '@/ui/sizes';
import { LoadingPlaceholder, LoadingPlaceholderContainer } from '@/ui/states/LoadingPlaceholder';

const GAP = 12;

/** A skeleton that is exactly as high as `count` rows of `height` design units. */
export const RowsLoading = ({ count, height }: { count: number; height: number }) => (
  <LoadingPlaceholderContainer>
    <LoadingPlaceholder
      loopingCounts={count}
      style={{ width: '100%', height: wp(height) - wp(GAP), marginTop: wp(GAP) }}
    />
  </LoadingPlaceholderContainer>
);
