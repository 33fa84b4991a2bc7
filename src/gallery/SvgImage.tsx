import { View } from 'react-native';
import { SvgImage } from '@/ui/images/SvgImage';
import { theme } from '@/ui/theme';

const disc =
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 9 9"><circle cx="4.5" cy="4.5" r="4" fill="#4e7db6"/></svg>';
const size = { width: 80, height: 60 };
const images = {
  drawn: `data:image/svg+xml,${encodeURIComponent(disc)}`,
  missing: 'http://gallery/missing.png',
  'without an address': '',
};

export const examples = Object.fromEntries(
  Object.entries(images).map(([state, address]) => [
    state,
    () => (
      <View style={{ alignItems: 'flex-start', backgroundColor: theme.white }}>
        <SvgImage fullUri={address} {...size} />
      </View>
    ),
  ]),
);
