import { z } from 'zod';
import { PLATFORM_VALUE } from '@/config/constants';
import type { TicketAttributes, TicketListItem, TicketMessage } from '@/model/tickets';
import type { Client } from '../../clients';
import { accepts, file, id, numeric, oneOf, text } from '../../http/fields';
import { signedIn } from '../../http/operations';
import { notify } from '../../inbox';
import { remember } from '../../memory';
import { html } from '../../pages/html';
import { keepUpload } from '../../pages/uploads';
import { refuseUnless } from '../../refusal';
import { HOUR_MS, jakartaTime } from '../../serverTime';
import type { World } from '../../world';
import { type Department, DEPARTMENTS, PAST_TICKETS } from './departments';

const [OPEN, ANSWERED, CLOSED] = [1, 2, 3];

interface Ticket {
  id: number;
  department: Department;
  subject: string;
  status: number;
  updated: Date;
  messages: TicketMessage[];
  rating?: { score: number; description: string };
}

const desk = remember((_world: World) => ({ latestId: 0, tickets: new Map<Client, Ticket[]>() }));

const newTicket = (world: World, department: Department, subject: string): Ticket => ({
  id: (desk(world).latestId += 1),
  department,
  subject,
  status: OPEN,
  updated: world.now(),
  messages: [],
});

const addMessage = (
  ticket: Ticket,
  at: Date,
  status: number,
  entry: Omit<TicketMessage, 'id' | 'updated_date'>,
) => {
  ticket.messages.push({
    id: ticket.messages.length + 1,
    updated_date: jakartaTime(at),
    attachments: [],
    ...entry,
  });
  Object.assign(ticket, { status, updated: at });
};

const answer = (ticket: Ticket, at: Date, status = ANSWERED, message = ticket.department.answer) =>
  addMessage(ticket, at, status, {
    message,
    created_by_department: ticket.department.label,
    created_by_name: 'Ratih Wijayanti',
  });

const writer = (client: Client) => ({
  created_by_department: '',
  created_by_name: client.user.personal_info.name,
});

const pastTickets = (world: World, client: Client) =>
  PAST_TICKETS.toReversed().map(([daysAgo, subject, status, message, reply]) => {
    const ticket = newTicket(
      world,
      DEPARTMENTS.find((one) => one.subject.includes(subject))!,
      subject,
    );
    const asked = world.now().getTime() - daysAgo * 23.3 * HOUR_MS;
    addMessage(ticket, new Date(asked), OPEN, { ...writer(client), message });
    if (status !== OPEN) answer(ticket, new Date(asked + 1.4 * HOUR_MS), status, reply);
    return ticket;
  });

const ticketsOf = (world: World, client: Client) => {
  const { tickets } = desk(world);
  if (!tickets.has(client)) tickets.set(client, client.hasPast ? pastTickets(world, client) : []);
  return tickets.get(client)!;
};

const ownTicket = (world: World, client: Client, ticketId: string) => {
  const ticket = ticketsOf(world, client).find((one) => String(one.id) === ticketId);
  refuseUnless(ticket, 'Tiket tidak ditemukan.');
  return ticket;
};

const listItem = (ticket: Ticket): TicketListItem => ({
  id: ticket.id,
  ticket_no: String(482_100 + ticket.id),
  subject: ticket.subject,
  department_name: ticket.department.label,
  updated_date: jakartaTime(ticket.updated),
  status_id: ticket.status,
});

const messageFields = { message: text.optional(), 'file_attachment[0]': file.optional() };

interface Sent {
  world: World;
  client: Client;
  origin: string;
  body: { message?: string; 'file_attachment[0]'?: File };
}

/** A client's message opens or reopens the ticket until the department has answered. */
const receive = (ticket: Ticket, { world, client, origin, body }: Sent) => {
  const attached = body['file_attachment[0]'];
  const attachments = attached ? [{ file_url: origin + keepUpload(world, attached) }] : [];
  addMessage(ticket, world.now(), OPEN, { ...writer(client), message: body.message ?? '', attachments });
  world.backOffice.schedule(() => {
    if (ticket.status !== OPEN) return;
    answer(ticket, world.now());
    notify(world, client, {
      type: 'account',
      subject: `Tiket #${listItem(ticket).ticket_no} Telah Dijawab`,
      message: html`<p>${ticket.department.answer}</p>`.markup,
    });
  });
};

export const tickets = signedIn({
  'GET /v3/ticket/my-ticket': ({ world, client }) =>
    ticketsOf(world, client)
      .toSorted((a, b) => b.updated.getTime() - a.updated.getTime())
      .map(listItem),

  'GET /v3/ticket/attributes': ({ client }): TicketAttributes => ({
    accounts: Object.values(client.accounts).map((account) => ({
      id: account.id,
      account: account.login,
      type_account: account.mode === 'live' ? 'Live' : 'Demo',
      currency: 'USD',
    })),
    departement: DEPARTMENTS.map(({ answer: _answer, ...department }) => department),
  }),

  'GET /v3/ticket/view': accepts({ query: { id } }, ({ world, client, query }) =>
    listItem(ownTicket(world, client, query.id)),
  ),

  'GET /v3/ticket/view-messages': accepts(
    { query: { ticket_id: id } },
    ({ world, client, query }) => ownTicket(world, client, query.ticket_id).messages,
  ),

  'POST /v3/ticket/create': accepts(
    {
      form: {
        ticket_department_id: numeric.optional(),
        subject: text.optional(),
        account_id: numeric.optional(),
        ...messageFields,
      },
    },
    (call) => {
      const { world, client, body } = call;
      const { subject = '', account_id } = body;
      const department = DEPARTMENTS.find((one) => one.id === body.ticket_department_id);
      refuseUnless(department?.subject.includes(subject), 'Subjek harus dipilih.');
      refuseUnless(body.message?.trim(), 'Kendala harus diisi.');
      refuseUnless(
        !account_id || Object.values(client.accounts).some((one) => one.id === account_id),
        'Akun tidak ditemukan.',
      );
      const known = ticketsOf(world, client);
      const ticket = newTicket(world, department!, subject);
      known.push(ticket);
      receive(ticket, call);
      return listItem(ticket);
    },
  ),

  'POST /v3/ticket/reply': accepts(
    { form: { ticket_id: id, created_via: oneOf(PLATFORM_VALUE), ...messageFields } },
    (call) => {
      const { world, client, body } = call;
      const ticket = ownTicket(world, client, body.ticket_id);
      refuseUnless(body.message?.trim() || body['file_attachment[0]'], 'Pesan harus diisi.');
      receive(ticket, call);
      return {};
    },
  ),

  'POST /v3/ticket/closed': accepts({ json: { ticket_id: id } }, ({ world, client, body }) => {
    Object.assign(ownTicket(world, client, body.ticket_id), { status: CLOSED, updated: world.now() });
    return {};
  }),

  'POST /v3/ticket/rating-ticket': accepts(
    { json: { ticket_id: id, rating_score: z.int().min(1).max(5).nullable(), rating_description: text } },
    ({ world, client, body }) => {
      const ticket = ownTicket(world, client, body.ticket_id);
      refuseUnless(ticket.status === CLOSED, 'Tiket belum ditutup.');
      refuseUnless(body.rating_score, 'Silakan pilih jumlah bintang terlebih dahulu.');
      ticket.rating = { score: body.rating_score, description: body.rating_description };
      return {};
    },
  ),

  /** Only low ratings arrive here: the app sends happier users to the app store. */
  'POST /v3/ticket/rating-trade': accepts(
    { json: { rating_score: oneOf(1, 2, 3), message: text, live_id: id, created_by_client_id: id } },
    () => ({}),
  ),
});
