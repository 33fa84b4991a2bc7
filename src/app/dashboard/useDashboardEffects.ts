import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { isInForeground, onForegroundChange } from '@/platform/foreground';
import { setAppInstanceIdStore } from '@/services/installation';
import { removeEmitter } from '@/services/live';
import { syncNotifPermission } from '@/services/push';
import { getDisclaimerData } from '@/services/session';
import { store } from '@/store';
import { resetActiveSymbol } from '@/store/general';

/** The dashboard's effects on mount, focus and unmount. Each tab has its own. */
export const useDashboardEffects = () => {
  const { isFocused } = useNavigation();
  useEffect(() => void getDisclaimerData(), []);
  useFocusEffect(arrive);
  useEffect(
    () =>
      onForegroundChange(() => {
        if (!isInForeground()) stopFigures();
        else if (isFocused()) void syncNotifPermission();
      }),
    [isFocused],
  );
};

const arrive = () => {
  void syncNotifPermission();
  store.dispatch(resetActiveSymbol());
  void setAppInstanceIdStore();
  return stopFigures;
};

const stopFigures = () => removeEmitter('user-info');
