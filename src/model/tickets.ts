import type { Id } from './api';

export type TicketListItem = {
  id: number;
  ticket_no: string;
  subject: string;
  department_name: string;
  updated_date: string;
  /** 1 open, 2 answered, 3 closed. */
  status_id: Id;
};

export type TicketMessage = {
  id: Id;
  message: string;
  /** Empty on the client's own messages. */
  created_by_department?: string;
  created_by_name: string;
  updated_date: string;
  attachments?: { file_url: string }[];
};

export type TicketAttributes = {
  accounts: { id: Id; account: string; type_account: string; currency: string }[];
  departement: { id: Id; label: string; subject: string[] }[];
};
