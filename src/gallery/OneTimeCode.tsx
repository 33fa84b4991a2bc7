import { View } from 'react-native';
import { OtpNumber } from '@/ui/fields/OtpNumber';
import { theme } from '@/ui/theme';

export const examples = {
  looks: () => (
    <>
      <OtpNumber autoFocus />
      <OtpNumber themeColor="red" />
      <View style={{ padding: 16, backgroundColor: theme.dark1 }}>
        <OtpNumber themeColor="dark" />
      </View>
    </>
  ),
};
