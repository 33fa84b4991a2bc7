import { View, type StyleProp, type ViewStyle } from 'react-native';
import { Button } from '../buttons/Button';
import { Illustration, type IllustrationName } from '../illustrations';
import { Label } from '../Label';
import { createUseStyles } from '../styles';

export interface NoResultContentProps {
  image?: IllustrationName;
  title?: string;
  subTitle?: string;
  pageButton?: { label: string; onPress: () => void };
  /** Nothing else is on the page, so it keeps its distance from the header. */
  alone?: boolean;
  isDark?: boolean;
  rootStyle?: StyleProp<ViewStyle>;
}

/** The empty state of a list. */
export const NoResultContent = ({
  image,
  title = 'No Result Found',
  subTitle,
  pageButton,
  alone,
  isDark,
  rootStyle,
}: NoResultContentProps) => {
  const styles = useStyles();
  return (
    <View style={[styles.column, alone && styles.alone, rootStyle]}>
      {image && (
        <View style={styles.image}>
          <Illustration name={image} height={130} />
        </View>
      )}
      {!!title && (
        <Label medium center size={17} color={isDark ? 'white' : undefined}>
          {title}
        </Label>
      )}
      {!!subTitle && (
        <Label center size={14} color={isDark ? 'tabTextColor' : 'suspended'}>
          {subTitle}
        </Label>
      )}
      {pageButton && <Button {...pageButton} rootStyle={styles.button} />}
    </View>
  );
};

const useStyles = createUseStyles(({ nz, wp }) => ({
  column: { alignItems: 'center', gap: wp(8), padding: wp(20) },
  alone: { marginTop: wp(50) },
  image: { marginBottom: nz(17) },
  button: { width: nz(165), marginTop: nz(17) },
}));
