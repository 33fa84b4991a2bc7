import { useEffect, useRef, useState } from 'react';
import { View } from 'react-native';
import type { FilterOption } from '@/model/filter';
import type { NotificationTypeSetting } from '@/model/notifications';
import { getMyNotification } from '@/services/api/notifications';
import { useLoad } from '@/services/hooks';
import { isInFront, usePage } from '@/services/hooks/front';
import { replace } from '@/services/navigation';
import { store, useAppSelector } from '@/store';
import { setPushNotificationSettings } from '@/store/general';
import { translate } from '@/texts';
import { Card } from '@/ui/Card';
import { Icon } from '@/ui/Icon';
import { Label } from '@/ui/Label';
import { Page } from '@/ui/page/Page';
import { Pressable } from '@/ui/Pressable';
import { LoadFailed } from '@/ui/states/LoadFailed';
import { createUseStyles } from '@/ui/styles';
import { theme } from '@/ui/theme';
import { PushSettingLoading, SwitchRow } from './parts';
import { chooseSymbols, saveSymbols, switchType, switchTypes } from './typeSettings';

const setPromoEvents = (promo_events: boolean) =>
  store.dispatch(setPushNotificationSettings({ promo_events }));

/** The server's list of notification types is read by position: the signals, then promotions and events. */
const SettingsPushNotif = () => {
  const styles = useStyles();
  const page = usePage();
  const isPromoOn = useAppSelector(
    ({ generalReducer }) => generalReducer.pushNotificationSettings.promo_events,
  );
  const { data: types, state, reload } = useLoad(getMyNotification, {}, { perAccount: false });
  const [isSaving, setSaving] = useState(false);
  const [isSwitching, setSwitching] = useState(false);
  useEffect(() => {
    if (types?.slice(1, 3).some((type) => type.is_push_notification)) setPromoEvents(true);
  }, [types]);

  if (state === 'loading' || isSaving)
    return (
      <Page>
        <Card style={[styles.card, styles.padded]}>
          <PushSettingLoading />
        </Card>
      </Page>
    );
  const signal = types?.[0];
  if (state === 'failed' || !types || !signal) return <LoadFailed onRetry={reload} />;

  const submitFilter = async (chosen: FilterOption[]) => {
    setSaving(true);
    await saveSymbols(signal, chosen);
    setSaving(false);
    reload();
  };
  const switchAll = async (isOn: boolean) => {
    setPromoEvents(isOn);
    setSwitching(true);
    const isSaved = await switchTypes(2, types.length, isOn);
    setSwitching(false);
    if (isSaved && isInFront(page)) return replace('settingsPushNotif');
    // The reloaded list turns the switch on again if the server still has a type of promotion on.
    if (!isSaved) setPromoEvents(false);
    reload();
  };

  return (
    <Page>
      <Card style={styles.card}>
        <Pressable
          role="button"
          onPress={() => chooseSymbols('Push Notification Filter', signal, submitFilter)}
          style={[styles.padded, styles.row]}
        >
          <Label bold size={14} color="dark1" style={styles.title}>
            Latest Signal
          </Label>
          <Label size={11} color="textGrey">{`${signal.total_symbol_active ?? 0} Products`}</Label>
          <Icon name="chevron-right" size={18} color={theme.textGrey} />
        </Pressable>
      </Card>
      <Card style={[styles.card, styles.padded]}>
        <SwitchRow
          isHeading
          label={translate('promo_events')}
          isOn={isPromoOn}
          disabled={isSwitching}
          onChange={switchAll}
        />
        <View style={styles.promos}>
          {types.slice(1, 3).map((type) => (
            <PromoRow key={type.notification_type_id} type={type} disabled={isSwitching} onMissed={reload} />
          ))}
        </View>
      </Card>
    </Page>
  );
};

interface PromoRowProps {
  type: NotificationTypeSetting;
  disabled: boolean;
  /** Called when the server's value is no longer known. */
  onMissed: () => void;
}

const PromoRow = ({ type, disabled, onMissed }: PromoRowProps) => {
  const [saved, setSaved] = useState(Boolean(type.is_push_notification));
  const [pending, setPending] = useState<boolean>();
  // A failure in the other row reloads the list and replaces this row, which then can't show its new value.
  const isShown = useRef(false);
  useEffect(() => {
    isShown.current = true;
    return () => {
      isShown.current = false;
    };
  }, []);
  const submitHandler = async (isOn: boolean) => {
    setPending(isOn);
    const isSaved = await switchType(type.notification_type_id, isOn);
    if (isSaved && isShown.current) setSaved(isOn);
    else onMissed();
    setPending(undefined);
  };
  return (
    <SwitchRow
      label={`${type.notification_type_label ?? '-'},`}
      isOn={pending ?? saved}
      disabled={disabled || pending !== undefined}
      onChange={submitHandler}
    />
  );
};

const useStyles = createUseStyles(({ wp }) => ({
  card: { marginTop: wp(16) },
  padded: { padding: wp(16) },
  row: { flexDirection: 'row', alignItems: 'center', gap: wp(6) },
  title: { flex: 1 },
  promos: {
    gap: wp(16),
    marginTop: wp(14),
    paddingTop: wp(14),
    borderTopWidth: 1,
    borderTopColor: theme.lineOuter,
  },
}));

export default SettingsPushNotif;
