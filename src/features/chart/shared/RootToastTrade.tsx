import { useState } from 'react';
import { Animated, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useLiveText } from '@/platform/announce';
import { useTimeout } from '@/services/hooks';
import { useAppSelector } from '@/store';
import type { TradeToast } from '@/store/general';
import { removeTradeToastController } from '@/store/overlays';
import { IconButton } from '@/ui/buttons/IconButton';
import { Icon } from '@/ui/Icon';
import { Label } from '@/ui/Label';
import { useEntrance } from '@/ui/motion';
import { useSizes } from '@/ui/sizes';
import { createUseStyles } from '@/ui/styles';
import { theme as colors } from '@/ui/theme';
import { barHeight } from '../tools/OneClickBar';

const LOOKS = [
  { backgroundColor: colors.nightSheet, title: '#E9E9E9', desc: '#D1C9C9' },
  { backgroundColor: colors.white, title: colors.semiBlackLabel, desc: colors.dark2 },
] as const;

/** The toasts with results and hints of trading on the chart. One from before the page opened isn't shown. */
export const RootToastTrade = ({ isRaised }: { isRaised: boolean }) => {
  const sizes = useSizes();
  const inset = useSafeAreaInsets().top;
  // It lies below SELL and BUY, so that the next order can be placed. While these and the tabs are hidden, it
  // lies right below the header, so that it doesn't cover the lines that it asks the user to drag.
  const top = inset + sizes.wp(44) + (isRaised ? 0 : sizes.nz(50) + barHeight(sizes));
  const toast = useAppSelector(({ generalReducer }) => generalReducer.toastTradeController);
  const [earlier] = useState(toast.openingId);
  return (
    toast.visible && toast.openingId !== earlier && <ToastCard key={toast.openingId} {...toast} top={top} />
  );
};

const ToastCard = ({
  title,
  desc,
  duration,
  theme = 0,
  suffixComponent,
  top,
}: TradeToast & { top: number }) => {
  const styles = useStyles();
  const opacity = useEntrance();
  const { backgroundColor, ...text } = LOOKS[theme];
  useTimeout(removeTradeToastController, duration);
  return (
    <Animated.View
      role="alert"
      {...useLiveText([title, desc].filter(Boolean).join('. '))}
      style={[styles.card, { top, backgroundColor, opacity }]}
    >
      {suffixComponent?.() ?? <Icon name="circle-check" fontSize={20} color={colors.mainColor} />}
      <View style={styles.texts}>
        {!!title && (
          <Label bold style={[styles.title, { color: text.title }]}>
            {title}
          </Label>
        )}
        {!!desc && (
          <Label medium style={[styles.desc, { color: text.desc }]}>
            {desc}
          </Label>
        )}
      </View>
      <IconButton
        icon="x"
        name="Tutup"
        fontSize={14}
        color={text.desc}
        onPress={() => removeTradeToastController()}
      />
    </Animated.View>
  );
};

const useStyles = createUseStyles(({ wp }) => ({
  card: {
    position: 'absolute',
    left: wp(16),
    right: wp(16),
    flexDirection: 'row',
    alignItems: 'center',
    gap: wp(10),
    paddingVertical: wp(10),
    paddingHorizontal: wp(14),
    borderWidth: 1,
    borderRadius: wp(10),
    borderColor: colors.lineOuter,
    boxShadow: '0 4px 16px rgba(0, 0, 0, 0.35)',
  },
  texts: { flex: 1 },
  // Scaled by the width, since the texts have their own line breaks.
  title: { fontSize: wp(11), lineHeight: wp(16) },
  desc: { fontSize: wp(9.5), lineHeight: wp(14) },
}));
