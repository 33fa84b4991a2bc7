import { Page } from '@/ui/Page';
import { wp } from '@/ui/sizes';
import { LoadFailed } from '@/ui/states/LoadFailed';
import { LoadingPlaceholder, LoadingPlaceholderContainer } from '@/ui/states/LoadingPlaceholder';
import { createUseStyles } from '@/ui/styles';

interface FormPlaceholderProps {
  /** How many fields the skeleton has. */
  fields: number;
  load: { state: string; reload: () => void };
}

/** In place of a form whose lists are loading, or have failed to. */
export const FormPlaceholder = ({ fields, load }: FormPlaceholderProps) => {
  const styles = useStyles();
  return (
    <Page>
      {load.state === 'failed' ? (
        <LoadFailed onRetry={() => load.reload()} />
      ) : (
        <LoadingPlaceholderContainer>
          <LoadingPlaceholder loopingCounts={fields} style={styles.field} />
        </LoadingPlaceholderContainer>
      )}
    </Page>
  );
};

const useStyles = createUseStyles(() => ({ field: { width: '100%', height: wp(50), marginTop: wp(25) } }));
