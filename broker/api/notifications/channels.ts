import { z } from 'zod';
import type { NotificationTypeSetting } from '@/model/notifications';
import type { Client } from '../../clients';
import { accepts, anyText, oneOf } from '../../http/fields';
import { signedIn } from '../../http/operations';
import { CATALOGUE } from '../../market/catalogue';
import { remember } from '../../memory';
import { picturePath } from '../../pages/pictures';
import { refuseUnless } from '../../refusal';

const SIGNALS = 1;
const WHATSAPP = 4;
/** By type id, from 1. */
const LABELS = ['Trading Signal', 'Promo Terbaru QIVA', 'Event QIVA', 'WhatsApp'];
const GROUPS = { Forex: 'FOREX', Komoditi: 'COMMODITY', Index: 'INDEX' };

const choices = remember((_client: Client) => ({
  pushTypes: new Set([SIGNALS, 2, 3]),
  symbols: ['EURUSD', 'GBPUSD', 'USDJPY', 'XAUUSD'],
  isWhatsAppOn: true,
}));

const signalDetails = (active: string[], origin: string) => ({
  total_symbol_active: active.length,
  file_image_test_notification:
    origin + picturePath('gold', { headline: 'Signal: Buy XAUUSD', size: '720x300' }),
  details: Object.entries(GROUPS).map(([group, kind]) => ({
    name: group,
    symbols: CATALOGUE.filter(({ type }) => type === kind).map(({ code, name }) => ({
      code,
      name,
      active: Number(active.includes(code)),
    })),
  })),
});

const change = z.union([
  z.strictObject({ notification_type_id: oneOf(SIGNALS), is_push_notification: oneOf(1), symbols: anyText }),
  z.strictObject({ notification_type_id: oneOf(1, 2, 3, 4), is_push_notification: oneOf(0, 1) }),
  z.strictObject({ notification_type_id: oneOf(WHATSAPP), is_whatsapp_notification: oneOf(0, 1) }),
]);

/** The client's notification settings, by channel. */
export const channels = signedIn({
  'GET /v3/client-settings/my-notifications': ({ client, origin }): NotificationTypeSetting[] => {
    const { pushTypes, symbols, isWhatsAppOn } = choices(client);
    return LABELS.map((label, index) => {
      const type = index + 1;
      return {
        notification_type_id: type,
        notification_type_label: label,
        is_push_notification: pushTypes.has(type),
        is_whatsapp_notification: type === WHATSAPP && isWhatsAppOn,
        ...(type === SIGNALS && signalDetails(pushTypes.has(type) ? symbols : [], origin)),
      };
    });
  },

  'POST /v3/client-settings/my-notification-submit': accepts({ json: change }, ({ client, body }) => {
    const chosen = choices(client);
    if ('symbols' in body) {
      const symbols = body.symbols.split(',').filter(Boolean);
      const isKnown = (symbol: string) => CATALOGUE.some(({ code }) => code === symbol);
      refuseUnless(symbols.every(isKnown), 'Produk tidak ditemukan.');
      chosen.symbols = symbols;
    }
    if ('is_whatsapp_notification' in body) chosen.isWhatsAppOn = body.is_whatsapp_notification === 1;
    else if (body.is_push_notification) chosen.pushTypes.add(body.notification_type_id);
    else chosen.pushTypes.delete(body.notification_type_id);
    return {};
  }),

  /** A browser has no push token: the message goes to all of the client's devices. */
  'POST /v3/client-settings/send-test-notification': accepts(
    { json: { token_code: anyText } },
    ({ world, client }) => {
      world.channels.push?.(client, {
        data: { is_local_notification: 'yes' },
        notification: { title: 'Tes Notifikasi QIVA', body: 'Notifikasi push Anda berfungsi dengan baik.' },
      });
      return {};
    },
  ),
});
