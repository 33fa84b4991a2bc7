import { useState } from 'react';
import { sameId } from '@/pure/ids';
import { getMyNotification, getMyNotificationSubmit } from '@/services/api/notifications';
import { useLoad } from '@/services/hooks';
import { submitRequest } from '@/services/request/submit';
import { TextButton } from '@/ui/buttons/TextButton';
import { Switch } from '@/ui/fields/Switch';
import { LoadingPlaceholder, LoadingPlaceholderContainer } from '@/ui/states/LoadingPlaceholder';
import { createUseStyles } from '@/ui/styles';
import { MenuCard } from '../parts/MenuItem';

const WHATSAPP = 4;
const TITLE = 'Notifikasi Via Whatsapp';

export const WhatsAppRow = () => {
  const styles = useStyles();
  const { state, data, reload } = useLoad(getMyNotification);
  const [saved, setSaved] = useState<boolean>();
  // After a failed reload the list is the old one.
  const types = state === 'ready' ? data : undefined;
  const entry = types?.find(({ notification_type_id }) => sameId(notification_type_id, WHATSAPP));
  const isOn = saved ?? !!entry?.is_whatsapp_notification;

  /** After a lost reply, which may have been a success. */
  const askServer = () => {
    setSaved(undefined);
    reload();
  };
  const handleWAToggle = (on: boolean) =>
    void submitRequest(
      () => getMyNotificationSubmit({ notification_type_id: WHATSAPP, is_whatsapp_notification: on ? 1 : 0 }),
      { loader: true, onDone: () => setSaved(on), onUnknown: askServer },
    );

  if (state === 'loading')
    return (
      <LoadingPlaceholderContainer>
        <LoadingPlaceholder style={styles.skeleton} />
      </LoadingPlaceholderContainer>
    );
  return (
    <MenuCard
      icon="message-circle"
      title={TITLE}
      description={entry ? undefined : 'Data belum dapat dimuat.'}
    >
      {entry ? (
        <Switch name={TITLE} value={isOn} forceValue={isOn} setValue={handleWAToggle} />
      ) : (
        <TextButton label="Coba Lagi" onPress={reload} />
      )}
    </MenuCard>
  );
};

const useStyles = createUseStyles(({ wp }) => ({
  skeleton: { width: '100%', height: wp(56), marginTop: wp(12) },
}));
