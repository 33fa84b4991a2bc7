import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { FilterOption } from '@/model/filter';
import { isYes } from '@/pure/forms';
import { getMyNotification } from '@/services/api/notifications';
import { useInFront, useLoad } from '@/services/hooks';
import { syncNotifPermission } from '@/services/push';
import { store, useAppSelector } from '@/store';
import { setPushNotificationSettings } from '@/store/general';
import { saveSymbols, switchTypes, symbolGroups } from './typeSettings';

const setLatestSignal = (latest_signal: boolean) =>
  store.dispatch(setPushNotificationSettings({ latest_signal }));

const codesOf = (products: FilterOption[]) => products.map(({ code }) => code).join();

/** Which signals are sent as pushes: all once pushes are allowed, and none once they no longer are. */
export const useSignalPushes = () => {
  const isAllowed = useAppSelector(({ generalReducer }) => generalReducer.notifPermissionAllowed);
  const isOn = useAppSelector(({ generalReducer }) => generalReducer.pushNotificationSettings.latest_signal);
  const { data: types, state, reload } = useLoad(getMyNotification, {}, { perAccount: false });
  const [isSaving, setSaving] = useState(false);
  /** The list at the last switch-off. It isn't reloaded then, and still names the products that were on. */
  const [switchedOff, setSwitchedOff] = useState<typeof types>();

  const signal = types?.[0];
  const isOff = types === switchedOff;
  const products = symbolGroups(signal).flatMap(({ data }) => data);
  const count = isOff ? 0 : Number(signal?.total_symbol_active) || 0;
  useEffect(() => {
    if (signal) setLatestSignal(count > 0);
  }, [signal, count]);

  const submitFilter = async (chosen: FilterOption[]) => {
    const active = count > 0 ? products.filter((product) => isYes(product.active)) : [];
    if (!signal || codesOf(active) === codesOf(chosen)) return;
    setSaving(true);
    const isSaved = await saveSymbols(signal, chosen);
    setSaving(false);
    if (isSaved) setLatestSignal(true);
    reload();
  };
  const switchOn = () => submitFilter(products);

  const closeAll = async () => {
    setSaving(true);
    const isSaved = await switchTypes(1, types?.length ?? 0, false);
    setSaving(false);
    if (isSaved) setSwitchedOff(types);
    else reload();
  };

  const syncPermission = usePermissionChange(isAllowed, isSaving, (isGiven) => {
    if (isGiven) void switchOn();
    else if (count > 0) void closeAll();
  });

  return {
    isAllowed,
    isOn: isOn && isAllowed,
    isBusy: isSaving || state === 'loading',
    isSaving,
    isFailed: state === 'failed' || (state === 'ready' && !signal),
    signal,
    count,
    reload,
    submitFilter,
    switchOn,
    closeAll,
    syncPermission,
  };
};

/**
 * Reads the permission now and on return from the system settings. A failed read counts as no change.
 * `onChange` waits until nothing is being saved.
 */
const usePermissionChange = (initial: boolean, isSaving: boolean, onChange: (isGiven: boolean) => void) => {
  const [known, setKnown] = useState(initial);
  const handled = useRef(initial);
  const sync = () => syncNotifPermission().then((isGiven) => setKnown((last) => isGiven ?? last));

  const change = useEffectEvent(onChange);
  useEffect(() => {
    if (isSaving) return;
    if (known !== handled.current) change(known);
    handled.current = known;
  }, [known, isSaving]);

  const isShown = useInFront();
  const syncAgain = useEffectEvent(sync);
  useEffect(() => {
    if (isShown) void syncAgain();
  }, [isShown]);
  return sync;
};
