import { CARDS } from './fixtures/cards';
import type { Received, Report } from './http/journal';
import type { ScriptedReply } from './http/scripted';
import { type DeliveryChannels, createWorld, type Emit } from './world';

/** The servers' state, and what the control interface scripts and records. */
export const createBroker = (seed: number, emit: Emit, channels?: DeliveryChannels) => {
  const start = () => ({
    world: createWorld(seed, emit, undefined, channels),
    requests: [] as Received[],
    invalidRequests: [] as string[],
    reports: [] as Report[],
    replies: [] as ScriptedReply[],
    /** The link or tapped push that the app's next start is launched with. */
    launch: undefined as [event: 'link' | 'opened', content: unknown] | undefined,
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
