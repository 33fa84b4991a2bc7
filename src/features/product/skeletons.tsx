import { Children, type ReactNode } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';
import { LoadingPlaceholder, LoadingPlaceholderContainer } from '@/ui/states/LoadingPlaceholder';
import { useSizes } from '@/ui/sizes';
import { createUseStyles } from '@/ui/styles';
import { theme } from '@/ui/theme';

/** The overview while its first price loads, one screen high. */
export const InfoProductLoading = () => (
  <Parts style={useStyles().screen}>
    <>
      <Row>
        <Blocks sizes="60x60" picture />
        <Blocks sizes="135x10 58x18 120x20" />
        <Blocks sizes="58x18" picture />
      </Row>
      <Row>
        <Blocks sizes="50x10 85x10 85x10" />
        <Blocks sizes="50x10 85x10 85x10" />
      </Row>
    </>
    <Blocks sizes="140x20 320x10 255x10 85x10 320x20" />
    <>
      <Blocks sizes="140x20" />
      <GaugeBlocks />
      <Row>
        <Blocks sizes="73x10 55x10" />
        <Blocks sizes="73x10 55x10" />
        <Blocks sizes="73x10 55x10" />
      </Row>
    </>
    <Row>
      <Blocks sizes="139x10 60x10 139x10 60x10" />
      <Blocks sizes="139x10 60x10 139x10 60x10" />
    </Row>
  </Parts>
);

/** The skeleton of the sentiment tab or, with `isOnce`, of the sentiment's summary. */
export const SignalProductLoading = ({ isOnce = false }: { isOnce?: boolean }) => (
  <Parts>
    {!isOnce && <Blocks sizes="280x80" picture />}
    {!isOnce && <Blocks sizes="280x80" picture />}
    <GaugeBlocks />
    {!isOnce && <GaugeBlocks />}
    {!isOnce && <Blocks sizes="280x140" picture />}
  </Parts>
);

export const LatestSignalLoading = () => (
  <Parts>
    <Row>
      <Blocks sizes="100x60" picture />
      <Blocks sizes="85x10 130x20" />
    </Row>
  </Parts>
);

/** A gauge, without the white background. */
export const GaugeLoading = () => (
  <LoadingPlaceholderContainer>
    <GaugeBlocks />
  </LoadingPlaceholderContainer>
);

const GaugeBlocks = () => (
  <Row>
    <Blocks sizes="85x10 130x20" />
    <Blocks sizes="160x80" picture />
  </Row>
);

interface BlocksProps {
  /** One under the other, each as "width x height". */
  sizes: string;
  /** The blocks stand for a picture, else for texts, which take the width that is left. */
  picture?: boolean;
}

const Blocks = ({ sizes, picture = false }: BlocksProps) => {
  const { wp } = useSizes();
  return (
    <View style={{ flexGrow: picture ? 0 : 1 }}>
      {sizes.split(' ').map((size, index) => {
        const [width = 0, height = 0] = size.split('x').map(Number);
        const style = { width: wp(width), height: wp(height), borderRadius: wp(picture ? 8 : 30) };
        return <LoadingPlaceholder key={index} style={style} />;
      })}
    </View>
  );
};

const Row = ({ children }: { children: ReactNode }) => <View style={useStyles().row}>{children}</View>;

/** White parts of a page, one under the other. */
const Parts = ({ children, style }: { children: ReactNode; style?: StyleProp<ViewStyle> }) => {
  const styles = useStyles();
  return (
    <LoadingPlaceholderContainer style={[styles.parts, style]}>
      {Children.toArray(children).map((part, index) => (
        <View key={index} style={styles.part}>
          {part}
        </View>
      ))}
    </LoadingPlaceholderContainer>
  );
};

const useStyles = createUseStyles(({ hp, wp }) => ({
  screen: { height: hp(640) },
  parts: { gap: wp(10) },
  part: { gap: wp(10), paddingVertical: wp(12), paddingHorizontal: wp(20), backgroundColor: theme.white },
  row: { flexDirection: 'row', gap: wp(14) },
}));
