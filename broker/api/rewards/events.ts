import { accepts, id, text } from '../../http/fields';
import { open } from '../../http/operations';
import { remember } from '../../memory';
import { refuseUnless } from '../../refusal';
import type { World } from '../../world';
import { applicant } from '../auth/signUp';

const participants = remember((_world: World) => new Set<string>());

/** The back office's public API. */
export const publicWeb = open({
  'POST /publicweb/events/event-register': accepts(
    { json: { event_id: id, email: text, first_name: text, mobile_phone: text, token: text } },
    ({ world, body }) => {
      const { email } = applicant(world, body.token);
      const seat = `${body.event_id} ${email}`;
      refuseUnless(email === body.email.toLowerCase(), 'Email tidak sesuai.');
      refuseUnless(!participants(world).has(seat), 'Anda sudah terdaftar di event ini.');
      participants(world).add(seat);
      return {};
    },
  ),
});
