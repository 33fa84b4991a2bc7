import { randomUUID } from 'node:crypto';
import { z } from 'zod';
import type { CallAttributes } from '@/model/registration';
import type { Client } from '../../clients';
import { accepts, anyText, id, text } from '../../http/fields';
import { signedIn } from '../../http/operations';
import { remember } from '../../memory';
import { refuseUnless } from '../../refusal';
import { DAY_MS, jakartaTime } from '../../serverTime';
import type { World } from '../../world';
import { approve, needsCall, ownVerification, type Verification } from './verification';

const HOURS = Array.from({ length: 14 }, (_, index) => `${String(8 + index).padStart(2, '0')}:00`);
const LUNCH = '12:00';
const CALL_SECONDS = 4;
/** A booked call takes place after this delay, whatever time was booked. */
const BOOKED_CALL_SECONDS = 15;

const calls = remember((_client: Client) => new Map<string, Verification>());

const bookableDays = (world: World) =>
  [0, 1, 2].map((days) => jakartaTime(new Date(world.now().getTime() + days * DAY_MS)).slice(0, 10));

const isFree = (world: World, date: string, time: string) =>
  bookableDays(world).includes(date) &&
  HOURS.includes(time) &&
  time !== LUNCH &&
  `${date} ${time}` > jakartaTime(world.now());

const makeCall = (
  world: World,
  client: Client,
  verification: Verification,
  stage: 'calling' | 'scheduled',
) => {
  refuseUnless(needsCall(verification), 'Verifikasi Anda sedang berlangsung atau sudah selesai.');
  verification.stage = stage;
  world.backOffice.schedule(
    () => {
      if (verification.stage !== stage) return;
      verification.stage = 'verified';
      approve(world, client, verification);
    },
    stage === 'calling' ? CALL_SECONDS : BOOKED_CALL_SECONDS,
  );
};

const ids = { process_id: id, live_id: id };

export const verificationCall = signedIn({
  'GET /v3/ekyc/call-attributes': accepts({ query: { live_id: id } }, ({ world, client, query }) => {
    const isAllowed = needsCall(ownVerification(client, query.live_id));
    const attributes: CallAttributes = {
      is_allow_call_now: isAllowed,
      is_allow_call_later: isAllowed,
      call_data: { schedule_date_list: bookableDays(world) },
    };
    return { [query.live_id]: attributes };
  }),

  'POST /v3/ekyc/call-now': accepts({ json: ids }, ({ world, client, body }) => {
    const verification = ownVerification(client, body.live_id, body.process_id);
    makeCall(world, client, verification, 'calling');
    const call_sid = randomUUID();
    calls(client).set(call_sid, verification);
    return { call_sid };
  }),

  'GET /v3/ekyc/call-status': accepts({ query: { call_sid: text } }, ({ client, query }) => {
    const verification = calls(client).get(query.call_sid);
    refuseUnless(verification, 'Panggilan tidak ditemukan.');
    return { phone_status: verification.stage === 'calling' ? 'in-progress' : 'completed' };
  }),

  'POST /v3/ekyc/check-time-call-later': accepts(
    { json: { schedule_date: z.iso.date() } },
    ({ world, body }) =>
      Object.fromEntries(
        HOURS.map((time) => [time, { is_hidden_time: !isFree(world, body.schedule_date, time) }]),
      ),
  ),

  'POST /v3/ekyc/call-later': accepts(
    { json: { ...ids, date: z.iso.date(), time: anyText } },
    ({ world, client, body }) => {
      const verification = ownVerification(client, body.live_id, body.process_id);
      refuseUnless(body.time, 'Pilih jam verifikasi terlebih dahulu.');
      refuseUnless(
        isFree(world, body.date, body.time),
        'Jam yang Anda pilih tidak tersedia, silakan pilih jam lainnya.',
      );
      makeCall(world, client, verification, 'scheduled');
      return {};
    },
  ),
});
