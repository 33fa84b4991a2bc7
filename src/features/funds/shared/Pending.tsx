import { Page } from '@/ui/page/Page';
import { useSizes } from '@/ui/sizes';
import { BaseLoader } from '@/ui/states/BaseLoader';
import { LoadFailed } from '@/ui/states/LoadFailed';
import { NothingChosen } from '@/ui/states/NothingChosen';
import { LoadingPlaceholder, LoadingPlaceholderContainer } from '@/ui/states/LoadingPlaceholder';

interface PendingProps {
  load: { state: string; reload: () => void };
  /** The heights of the skeleton's blocks. Without them a spinner shows. */
  blocks?: number[];
}

/** The placeholder for missing content: a skeleton while it loads, then a retry. */
export const Pending = ({ load, blocks }: PendingProps) => {
  const { wp } = useSizes();
  if (load.state === 'idle') return <NothingChosen />;
  if (load.state !== 'loading') return <LoadFailed alone onRetry={() => load.reload()} />;
  if (!blocks) return <BaseLoader />;
  return (
    <LoadingPlaceholderContainer>
      <LoadingPlaceholder
        loopingCounts={blocks.length}
        styleLoop={blocks.map((height) => ({
          height: wp(height),
          width: height > 20 ? '100%' : '50%',
          marginTop: wp(14),
        }))}
      />
    </LoadingPlaceholderContainer>
  );
};

export const PendingPage = (props: PendingProps) => (
  <Page>
    <Pending {...props} />
  </Page>
);
