import type { Client } from '../../clients';
import { refuseUnless } from '../../refusal';
import type { World } from '../../world';

const SALES_PHONE = '81100002222';

/** Without the country code or the leading zero. */
export const national = (phone: string) => phone.replace(/^(\+?62|0)/, '');

export const isSalesPhone = (phone: string) => national(phone) === SALES_PHONE;

/** Refuses a number that is invalid or taken by somebody else. Returns it with the country code. */
export const checkMobilePhone = (world: World, phone: string, owner?: Client, details = {}) => {
  const number = national(phone);
  refuseUnless(/^8\d{8,11}$/.test(number), 'Nomor handphone tidak valid. Contoh: 081234567890.', details);
  const isTaken = world.clients.some(
    (client) => client !== owner && national(client.user.personal_info.mobile_phone) === number,
  );
  refuseUnless(
    !isTaken && !isSalesPhone(phone),
    'Nomor handphone sudah terdaftar. Gunakan nomor lain.',
    details,
  );
  return `62${number}`;
};
