import type { Received, Report } from './http/journal';
import type { ScriptedReply } from './http/scripted';
import { createWorld } from './world';

/** The servers' world, and beside it what a test may prepare and look at. */
export const createBroker = (seed: number) => {
  const start = () => ({
    world: createWorld(seed),
    requests: [] as Received[],
    reports: [] as Report[],
    replies: [] as ScriptedReply[],
    cards: [] as unknown[],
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
