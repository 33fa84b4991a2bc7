import { useState } from 'react';
import { Animated } from 'react-native';
import { useLiveText } from '@/platform/announce';
import { useTimeout } from '@/services/hooks';
import { useAppSelector } from '@/store';
import type { Toast } from '@/store/general';
import { removeToastController } from '@/store/overlays';
import { Icon } from '@/ui/Icon';
import { Label } from '@/ui/Label';
import { useEntrance } from '@/ui/motion';
import { createUseStyles } from '@/ui/styles';
import { theme } from '@/ui/theme';

/** A short message at the top of the screen that hides itself. A new one replaces the old. */
export const RootToast = () => {
  const toast = useAppSelector(({ generalReducer }) => generalReducer.toastController);
  const [earlier] = useState(toast.openingId);
  return toast.visible && toast.openingId !== earlier && <ToastBox key={toast.openingId} {...toast} />;
};

const icons = {
  success: { name: 'circle-check', color: theme.mainColor },
  info: { name: 'info', color: theme.blue1 },
  error: { name: 'circle-x', color: theme.red1 },
} as const;

const ToastBox = ({ message, type = 'success', duration, customItem }: Toast) => {
  const styles = useStyles();
  const entrance = useEntrance();
  const translateY = entrance.interpolate({ inputRange: [0, 1], outputRange: [-20, 0] });
  useTimeout(removeToastController, duration);
  return (
    <Animated.View
      role="alert"
      {...useLiveText(message)}
      style={[styles.box, { opacity: entrance, transform: [{ translateY }] }]}
    >
      {customItem ? (
        customItem()
      ) : (
        <>
          <Icon {...icons[type]} fontSize={15} />
          <Label bold color="textGrey" style={styles.message}>
            {message}
          </Label>
        </>
      )}
    </Animated.View>
  );
};

const useStyles = createUseStyles(({ hp, sp, wp }) => ({
  box: {
    position: 'absolute',
    // Low enough not to cover SELL, the lot and BUY in the header of the full-screen chart.
    top: Math.max(hp(40), sp(40)),
    left: wp(180) - sp(160),
    right: wp(180) - sp(160),
    flexDirection: 'row',
    alignItems: 'center',
    gap: sp(10),
    paddingVertical: sp(12),
    paddingHorizontal: sp(18),
    borderRadius: 100,
    backgroundColor: theme.white,
    boxShadow: '0 4px 16px rgba(37, 48, 60, 0.2)',
    pointerEvents: 'none',
  },
  message: { flex: 1 },
}));
