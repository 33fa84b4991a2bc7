// @ts-expect-error React Native for Web has no types.
import Text from 'react-native-web/dist/exports/Text/index';
import { growing } from './growing';

export default growing(Text);
