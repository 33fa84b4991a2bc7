import { useState } from 'react';
import { sameId } from '@/pure/ids';
import { getMyNotification, getMyNotificationSubmit } from '@/services/api/notifications';
import { useLoad } from '@/services/hooks';
import { submitRequest } from '@/services/request/submit';
import { ServerSwitch } from './ServerSwitch';

const WHATSAPP = 4;

export const WhatsAppRow = () => {
  const { state, data, reload } = useLoad(getMyNotification);
  const [saved, setSaved] = useState<boolean>();
  // After a failed reload, `data` is still the old list.
  const types = state === 'ready' ? data : undefined;
  const entry = types?.find(({ notification_type_id }) => sameId(notification_type_id, WHATSAPP));

  /** Reads the setting again after a lost reply: the server may have changed it. */
  const askServer = () => {
    setSaved(undefined);
    reload();
  };
  const handleWAToggle = (on: boolean) =>
    void submitRequest(
      () => getMyNotificationSubmit({ notification_type_id: WHATSAPP, is_whatsapp_notification: on ? 1 : 0 }),
      { loader: true, onDone: () => setSaved(on), onUnknown: askServer },
    );

  return (
    <ServerSwitch
      icon="message-circle"
      title="Notifikasi Via Whatsapp"
      isLoading={state === 'loading'}
      isOn={entry && (saved ?? !!entry.is_whatsapp_notification)}
      onChange={handleWAToggle}
      onRetry={reload}
    />
  );
};
