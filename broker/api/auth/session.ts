import { randomUUID } from 'node:crypto';
import type { AccessTokenObj } from '@/model/account';
import { accountsOf, type Client } from '../../clients';
import { accepts, anyText, text } from '../../http/fields';
import { open, signedIn } from '../../http/operations';
import { remember } from '../../memory';
import { refuseUnless } from '../../refusal';
import type { Session } from '../../sessions';
import type { World } from '../../world';

/** Authorization codes, given for a right password. Each can be exchanged for tokens once. */
const codes = remember((_world: World) => new Map<unknown, Client>());

const flags = (client: Client) => ({
  is_founded_account: accountsOf(client, 'live').some(({ status }) => status === 'active'),
  is_force_change_password: client.mustChangePassword,
  is_force_set_pin: !client.pin,
  is_pin_already_exist: Boolean(client.pin),
});

export const tokens = ({ client, access, refresh }: Session): AccessTokenObj => ({
  access_token: access,
  refresh_token: refresh,
  ...flags(client),
});

export const session = {
  ...open({
    'POST /v3/auth/authorize': accepts(
      {
        json: {
          username: anyText,
          password: anyText,
          api_source: text,
          ip_address: anyText,
          alias: anyText.nullish(),
          alias_type: anyText.nullish(),
        },
      },
      ({ world, body }) => {
        const client = world.findClient(body.username);
        const isRight = client && body.password === client.password;
        refuseUnless(isRight, 'Email atau password yang Anda masukkan salah.');
        const authorization_code = randomUUID();
        codes(world).set(authorization_code, client);
        return { authorization_code };
      },
    ),

    'POST /v3/auth/accesstoken': accepts(
      {
        json: {
          authorization_code: text,
          api_source: text,
          ip_address: anyText,
          device_type: text,
          user_agent: anyText,
          random_uuid: anyText,
        },
      },
      ({ world, body }) => {
        const client = codes(world).get(body.authorization_code);
        refuseUnless(client, 'Kode otorisasi tidak valid. Silakan login kembali.');
        codes(world).delete(body.authorization_code);
        return tokens(world.sessions.open(client));
      },
    ),

    'POST /v3/auth/refreshtoken': accepts({ json: { refresh_token: text } }, ({ world, body }) => {
      const former = world.sessions.of(body.refresh_token);
      refuseUnless(former, 'Sesi Anda telah habis. Silakan login kembali.', { redirect_to: 'LOGIN_PAGE' });
      return tokens(world.sessions.open(former.client));
    }),
  }),

  ...signedIn({
    'POST /v3/auth/accesstoken-gateway': ({ client }) => {
      refuseUnless(Object.keys(client.accounts).length, 'Akun trading Anda sedang kami persiapkan.');
      return {};
    },
    'POST /v3/auth/tokenvalidate': ({ session }) => ({ expires_at: Math.floor(session.expires / 1000) }),
    'GET /v3/auth/logout': ({ world, session }) => {
      world.sessions.close(session);
      return {};
    },
    // Within a session, only a client with a funded account has to set a PIN.
    'GET /v3/client-pin/status': ({ client }) => {
      const status = flags(client);
      return { ...status, is_force_set_pin: status.is_force_set_pin && status.is_founded_account };
    },
  }),
};
