import type { AlertType } from '@/config/constants';
import { alertTypes } from '@/overlays/alertTypes';
import { openAlert } from '@/store/overlays';

const description = 'Silakan coba lagi setelah beberapa saat atau hubungi Customer Support.';
const title = 'Judul dari permintaan';

const types = Object.fromEntries(
  Object.entries(alertTypes).map(([type, look]) => [
    type,
    () => openAlert({ type: type as AlertType, title: look.title ?? title, description }),
  ]),
);

export const examples = {
  ...types,
  'without a text': () => openAlert({ type: 'ERROR_ALERT' }),
  'with a retry': () => openAlert({ type: 'ORDER_ALERT', description, onSubmit: () => {} }),
  'with a question': () =>
    openAlert({ type: 'DUPLICATE_BANK', description, confirmBtn: { label: 'Setuju', callBack: () => {} } }),
  'with both': () =>
    openAlert({
      type: 'INSUFFICIENT_MONEY',
      description,
      onSubmit: () => {},
      confirmBtn: { label: 'Setuju', callBack: () => {} },
    }),
  html: () =>
    openAlert({
      type: 'HIGH_LEVERAGE_SUCCESS',
      description_type: 'html',
      description: 'Sekarang rasio leverage pada akun Anda telah berubah menjadi <strong>1:500</strong>.',
    }),
  'long text': () => openAlert({ type: 'ACCOUNT_IN_PROCESS', description: `${description} `.repeat(9) }),
  page: () => openAlert({ type: 'REGISTER_DEMO_REFERRAL', description, isScreen: true }),
};
