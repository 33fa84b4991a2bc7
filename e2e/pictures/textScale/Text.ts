// @ts-expect-error React Native for Web has no types.
import Text from 'react-native-web/dist/exports/Text/index';
import { growing } from './growing';

/** As on a phone, a text shrinks for its neighbours only if its style says so, and may then break words. */
export default growing(Text, { flexShrink: 0, minWidth: 0, maxWidth: '100%' });
