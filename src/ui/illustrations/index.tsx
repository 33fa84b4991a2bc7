import { View } from 'react-native';
import { lazyComponent } from '../lazyComponent';
import { useSizes } from '../sizes';
import type { illustrations } from './drawings';

const Drawing = lazyComponent(() => import('./Drawing'));

/** Preloads the drawings, so that they show offline too. */
export const loadIllustrations = Drawing.load;

export type IllustrationName = keyof typeof illustrations;

export interface IllustrationProps {
  name: IllustrationName;
  /** In design units. */
  height?: number;
  width?: number;
}

/** One of the app's illustrations, scaled to fit. A new one needs a row in `drawings.ts`. */
export const Illustration = ({ name, height = 175, width = height }: IllustrationProps) => {
  const { wp } = useSizes();
  return (
    <View aria-hidden testID={`illustration-${name}`} style={{ height: wp(height), width: wp(width) }}>
      <Drawing name={name} />
    </View>
  );
};
