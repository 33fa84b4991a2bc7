import { useReducer } from 'react';

const toggle = (tickets: number[], ticket: number) =>
  tickets.includes(ticket) ? tickets.filter((other) => other !== ticket) : [...tickets, ticket];

/** The tickets whose cards are unfolded. The list holds them, since its rows are recycled. */
export const useExpanded = () => useReducer(toggle, []);
