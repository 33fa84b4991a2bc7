import { View } from 'react-native';
import { BaseLoader } from '@/ui/states/BaseLoader';
import { Card } from '@/ui/Card';
import {
  LoadingPlaceholder,
  LoadingPlaceholderContainer,
  TopVolumeLoading,
} from '@/ui/states/LoadingPlaceholder';
import { gradients, theme } from '@/ui/theme';

export const examples = {
  spinner: () => <BaseLoader />,
  field: () => <TopVolumeLoading />,
  shapes: () => (
    <LoadingPlaceholderContainer>
      <LoadingPlaceholder />
      <LoadingPlaceholder shape="CIRCLE" />
      <LoadingPlaceholder shape="SQUARE" />
      <LoadingPlaceholder shape="RECTANGLE" />
    </LoadingPlaceholderContainer>
  ),
  card: () => (
    <Card style={{ padding: 16 }}>
      <LoadingPlaceholderContainer>
        <LoadingPlaceholder
          loopingCounts={4}
          styleLoop={[{ width: '40%' }, { width: '100%' }, { width: '100%' }]}
        />
      </LoadingPlaceholderContainer>
    </Card>
  ),
  dark: () => (
    <View style={{ padding: 16, backgroundColor: theme.dark1 }}>
      <LoadingPlaceholderContainer colorLinearGradient={gradients.labeliDUser}>
        <LoadingPlaceholder style={{ backgroundColor: theme.bgIdUser }} />
      </LoadingPlaceholderContainer>
    </View>
  ),
};
