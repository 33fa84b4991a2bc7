import { type ReactNode, useRef } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { stillProps } from '@/platform/display/pageEntrance';
import { escapeProps } from '@/platform/input/backButton';
import { enterTitle } from '@/platform/input/focus';
import { useOnFocus } from '@/services/hooks';
import { goBackOnce } from '@/services/navigation';
import { type TextKey, translate } from '@/texts';
import { IconButton } from '../buttons/IconButton';
import { Label } from '../Label';
import { useSizes } from '../sizes';
import { createUseStyles } from '../styles';
import { theme } from '../theme';

/** Set in the route's options, or at run time with `useHeader`. */
export interface HeaderOptions {
  /** The key of the title's text. It wins over `title`. */
  translateKey?: TextKey;
  title?: string;
  /** Replaces the title. */
  renderSection?: () => ReactNode;
  renderRight?: () => ReactNode;
  backShow?: boolean;
  /** What the chevron does in place of leaving the page. */
  backFunction?: () => void;
  titleSectionStyle?: StyleProp<ViewStyle>;
}

interface Props extends HeaderOptions {
  isLandscape?: boolean;
}

export const headerTitle = ({ translateKey, title }: HeaderOptions) =>
  translateKey ? translate(translateKey) : (title ?? '');

/** The bar above a page. Pages whose options hide it can draw their own. */
export const NavigationHeader = ({
  backShow = true,
  backFunction,
  isLandscape = false,
  renderSection,
  renderRight,
  titleSectionStyle,
  ...titles
}: Props) => {
  const styles = useStyles();
  const { nz, wp } = useSizes();
  const { top } = useSafeAreaInsets();
  const title = useRef<View>(null);
  useOnFocus(() => enterTitle(title.current));
  return (
    <View
      {...escapeProps}
      {...stillProps}
      style={[
        styles.bar,
        isLandscape ? [styles.landscape, { paddingTop: top + nz(6) }] : { paddingTop: top + wp(13) },
      ]}
    >
      {backShow && (
        <IconButton
          icon="chevron-left"
          name={translate('ButtonKembali')}
          onPress={() => goBackOnce(backFunction)}
          fontSize={isLandscape ? 18 : undefined}
          color={theme.white}
        />
      )}
      <View
        ref={title}
        importantForAccessibility="yes"
        style={[
          styles.titleSection,
          backShow && styles.besideBack,
          isLandscape && styles.landscapeTitle,
          titleSectionStyle,
        ]}
      >
        {renderSection ? (
          renderSection()
        ) : (
          <Label role="heading" bold center size={14} line={18} color="white" numberOfLines={1}>
            {headerTitle(titles)}
          </Label>
        )}
      </View>
      {renderRight && <View style={styles.right}>{renderRight()}</View>}
    </View>
  );
};

const useStyles = createUseStyles(({ nz, wp }) => ({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: wp(10),
    paddingBottom: wp(13),
    backgroundColor: theme.dark1,
  },
  // In landscape `wp` would scale by the long side.
  landscape: { paddingHorizontal: nz(12), paddingBottom: nz(6) },
  landscapeTitle: { minHeight: nz(20), marginLeft: nz(16) },
  titleSection: { minHeight: wp(20), justifyContent: 'center', alignItems: 'center' },
  besideBack: { flex: 1, marginLeft: wp(6), marginRight: wp(26) },
  right: { position: 'absolute', right: wp(10), bottom: wp(13) },
}));
