import { CARDS } from './fixtures/cards';
import type { Received, Report } from './http/journal';
import type { ScriptedReply } from './http/scripted';
import { createWorld, type Emit } from './world';

/** The servers' state, and what the control interface scripts and records. */
export const createBroker = (seed: number, emit: Emit) => {
  const start = () => ({
    world: createWorld(seed, emit),
    requests: [] as Received[],
    invalidRequests: [] as string[],
    reports: [] as Report[],
    replies: [] as ScriptedReply[],
    cards: CARDS as unknown[],
  });
  const broker = {
    ...start(),
    reset: () => {
      Object.assign(broker, start());
    },
  };
  return broker;
};

export type Broker = ReturnType<typeof createBroker>;
