import type { ReactNode } from 'react';
import { View } from 'react-native';
import { BaseLoader } from '@/ui/states/BaseLoader';
import { LoadFailed } from '@/ui/states/LoadFailed';
import { createUseStyles } from '@/ui/styles';
import { theme } from '@/ui/theme';

interface StepFrameProps<Data> {
  /** Shown above the form, also while that loads or has failed to. */
  progress?: ReactNode;
  /** From `useLoad`. */
  load: { data: Data | undefined; state: string; reload: () => void };
  children: (data: Data) => ReactNode;
}

/** Shows a form only once its data have loaded, so that blanks can't overwrite them. */
export const StepFrame = <Data,>({
  progress,
  load: { data, state, reload },
  children,
}: StepFrameProps<Data>) => (
  <View style={useStyles().page}>
    {progress}
    {data ? children(data) : state === 'loading' ? <BaseLoader /> : <LoadFailed onRetry={() => reload()} />}
  </View>
);

const useStyles = createUseStyles(() => ({ page: { flex: 1, backgroundColor: theme.lightGrey1 } }));
