import { PLATFORM_VALUE } from '@/config/constants';
import type { Id, UploadFile } from '@/model/api';
import type { TicketAttributes, TicketListItem, TicketMessage } from '@/model/tickets';
import { get, post, upload } from './define';

// Tickets
type Attachment = { 'file_attachment[0]'?: UploadFile };
export const getMyTicket = get<TicketListItem[]>('/v3/ticket/my-ticket');
export const getTicketAttributes = get<TicketAttributes>('/v3/ticket/attributes');
export const createTicket = upload<
  Attachment & { ticket_department_id?: Id; subject?: string; message: string; account_id?: Id }
>('/v3/ticket/create');
export const viewTicket = get<TicketListItem, { id: Id }>('/v3/ticket/view');
export const viewMessageTicket = get<TicketMessage[], { ticket_id: Id }>('/v3/ticket/view-messages');
export const replyTicket = (reply: Attachment & { ticket_id: Id; message: string }) =>
  upload<typeof reply & { created_via: string }>('/v3/ticket/reply')({
    ...reply,
    created_via: PLATFORM_VALUE,
  });
export const closeTicket = post<{ ticket_id: Id }>('/v3/ticket/closed');

// Ratings, from 1 to 5 stars. An empty text is sent as "-".
export const submitRatingTiket = post<{
  ticket_id: Id;
  rating_score: number | null;
  rating_description: string;
}>('/v3/ticket/rating-ticket');
export const submitReview = post<{
  rating_score: number;
  message: string;
  live_id?: Id;
  created_by_client_id?: Id;
}>('/v3/ticket/rating-trade');
