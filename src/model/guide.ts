import type { Id } from './api';

export type Instructions = { label: string; description_id: string }[];

/** The ways of funding an account, each told in HTML, with the steps at every bank. */
export type HowToDepositConfig = {
  virtual_account?: {
    id: { content: string };
    guide: Record<
      string,
      {
        id: Id;
        bank_name: string;
        bank_full_name: string;
        bank_image_url: string;
        instructions: Instructions;
      }
    >;
  };
  manual_transfer?: { id: { content: string }; guide: { bank_name: string; instructions: Instructions }[] };
  ewallet?: { id: { content: string } };
};
