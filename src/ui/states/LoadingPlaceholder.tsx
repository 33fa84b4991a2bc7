import type { ReactNode } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';
import type { PlaceholderShape } from '@/config/constants';
import { GREYS, ShimmerBand, ShimmerContext, type Shimmer } from './Shimmer';
import { createUseStyles } from '../styles';

interface ContainerProps extends Shimmer {
  children: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** A loading skeleton. All blocks in it shimmer together. */
export const LoadingPlaceholderContainer = ({ children, style, ...shimmer }: ContainerProps) => (
  <ShimmerContext value={shimmer}>
    <View accessible role="progressbar" aria-label="Memuat" style={style}>
      {children}
    </View>
  </ShimmerContext>
);

interface LoadingPlaceholderProps {
  shape?: PlaceholderShape;
  /** How many blocks, one after the other. */
  loopingCounts?: number;
  style?: StyleProp<ViewStyle>;
  /** Extra styles, by block index. */
  styleLoop?: StyleProp<ViewStyle>[];
  children?: ReactNode;
}

/** Grey blocks in the shape of the content. */
export const LoadingPlaceholder = ({ loopingCounts = 1, ...props }: LoadingPlaceholderProps) => {
  const styles = useStyles();
  const { shape, style, styleLoop, children } = props;
  return Array.from({ length: loopingCounts }, (_, index) => (
    <View key={index} style={[styles.block, shape && styles[shape], style, styleLoop?.[index]]}>
      {children}
      <ShimmerBand />
    </View>
  ));
};

/** The skeleton of a form field whose options are loading. */
export const TopVolumeLoading = () => (
  <LoadingPlaceholderContainer>
    <LoadingPlaceholder style={useStyles().field} />
  </LoadingPlaceholderContainer>
);

const useStyles = createUseStyles(({ wp }) => ({
  block: {
    alignSelf: 'flex-start',
    justifyContent: 'center',
    overflow: 'hidden',
    width: wp(150),
    height: wp(20),
    marginTop: wp(6),
    borderRadius: wp(10),
    backgroundColor: GREYS[0],
  },
  CIRCLE: { width: wp(100), height: wp(100), borderRadius: wp(50) },
  RECTANGLE: { width: wp(150), height: wp(250) },
  SQUARE: { width: wp(150), height: wp(150) },
  field: { width: '100%', height: wp(50), marginTop: wp(15) },
}));
