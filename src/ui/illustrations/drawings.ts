import { marks, mascot, shape, type Shape } from './shapes';

export interface Drawing {
  shape: Shape;
  accent: 'green' | 'blue' | 'red' | 'yellow';
  mark?: keyof typeof marks;
}

const drawings = <Name extends string>(table: Record<Name, Drawing>): Record<Name, Drawing> => table;

const OPEN_EYES = 'M49 54v5M71 54v5';
const HAPPY_EYES = 'M44 58c2-6 8-6 10 0M66 58c2-6 8-6 10 0';
const LAUGH = 'M48 70h24c0 16-24 16-24 0z';

/** Every picture of the app: an object, one accent colour and, where something happened, a mark. */
export const illustrations = drawings({
  order: { shape: shape.phone, accent: 'red', mark: 'alert' },
  success: { shape: shape.done, accent: 'green' },
  failure: { shape: shape.refused, accent: 'red' },
  leverageOn: { shape: shape.gauge, accent: 'green', mark: 'check' },
  leverageRefused: { shape: shape.gauge, accent: 'red', mark: 'cross' },
  freeSwap: { shape: shape.transfer, accent: 'green' },
  freeSwapOff: { shape: shape.transfer, accent: 'yellow', mark: 'cross' },
  leverageOff: { shape: shape.gauge, accent: 'yellow', mark: 'alert' },
  expertAdvisor: { shape: shape.server, accent: 'blue' },
  demoReady: { shape: shape.risingChart, accent: 'green', mark: 'check' },
  bankAccount: { shape: shape.bank, accent: 'blue' },
  demoDeposit: { shape: shape.coins, accent: 'green', mark: 'lock' },
  noDeposits: { shape: shape.coins, accent: 'blue' },
  transferNote: { shape: shape.document, accent: 'green', mark: 'alert' },
  lowBalance: { shape: shape.wallet, accent: 'yellow', mark: 'alert' },
  inReview: { shape: shape.document, accent: 'blue', mark: 'clock' },
  mailSent: { shape: shape.envelope, accent: 'green', mark: 'check' },
  mailToSend: { shape: shape.envelope, accent: 'blue' },
  code: { shape: shape.bubble, accent: 'green' },
  codeRight: { shape: shape.phone, accent: 'green', mark: 'check' },
  passwordExposed: { shape: shape.shield, accent: 'red', mark: 'alert' },
  pinSet: { shape: shape.shield, accent: 'green', mark: 'check' },
  pinNeeded: { shape: shape.shield, accent: 'yellow', mark: 'lock' },
  fingerprint: { shape: shape.fingerprint, accent: 'green', mark: 'lock' },
  face: { shape: shape.face, accent: 'green', mark: 'lock' },
  sad: { shape: shape.sadFace, accent: 'blue' },
  liveAccountNeeded: { shape: shape.identity, accent: 'green', mark: 'plus' },
  exampleCard: { shape: shape.identity, accent: 'blue' },
  exampleSelfie: { shape: shape.face, accent: 'blue' },
  exampleDocument: { shape: shape.document, accent: 'blue' },
  notEligible: { shape: shape.identity, accent: 'red', mark: 'cross' },
  partnerSuspended: { shape: shape.identity, accent: 'yellow', mark: 'lock' },
  dataHidden: { shape: shape.identity, accent: 'blue', mark: 'lock' },
  webDashboard: { shape: shape.laptop, accent: 'green' },
  lowEquity: { shape: shape.fallingChart, accent: 'yellow', mark: 'alert' },
  registrationClosed: { shape: shape.calendar, accent: 'yellow', mark: 'lock' },
  alreadyRegistered: { shape: shape.trophy, accent: 'blue', mark: 'check' },
  gatewayWaiting: { shape: shape.server, accent: 'blue', mark: 'clock' },
  competitionJoined: { shape: shape.trophy, accent: 'green', mark: 'check' },
  trophy: { shape: shape.trophy, accent: 'yellow' },
  mascotAsleep: { shape: mascot('M44 56c2 4 8 4 10 0M66 56c2 4 8 4 10 0M57 76h6'), accent: 'blue' },
  mascotAwake: { shape: mascot(`${OPEN_EYES}M52 76h16`), accent: 'blue' },
  mascotContent: { shape: mascot(`${OPEN_EYES}M52 74c4 4 12 4 16 0`), accent: 'green' },
  mascotSmiling: { shape: mascot(`${OPEN_EYES}M47 71c5 11 21 11 26 0`), accent: 'green' },
  mascotWinking: { shape: mascot('M49 54v5M66 58c2-6 8-6 10 0M47 71c5 11 21 11 26 0'), accent: 'green' },
  mascotLaughing: { shape: mascot(OPEN_EYES + LAUGH), accent: 'green' },
  mascotCheering: { shape: mascot(HAPPY_EYES + LAUGH), accent: 'yellow' },
  mascotWithTrophy: { shape: mascot(HAPPY_EYES + LAUGH), accent: 'yellow', mark: 'trophy' },
  mascotWithLaptop: { shape: mascot(OPEN_EYES + LAUGH), accent: 'green', mark: 'laptop' },
  stoppedTransfer: { shape: shape.transfer, accent: 'red', mark: 'alert' },
  noOpenOrders: { shape: shape.risingChart, accent: 'green' },
  noPendingOrders: { shape: shape.risingChart, accent: 'blue', mark: 'clock' },
  noOrderHistory: { shape: shape.document, accent: 'green', mark: 'clock' },
  noPoints: { shape: shape.star, accent: 'yellow' },
  noRedemptions: { shape: shape.gift, accent: 'green' },
  redeemed: { shape: shape.gift, accent: 'green', mark: 'check' },
  noRewards: { shape: shape.bag, accent: 'yellow' },
  noNotifications: { shape: shape.bell, accent: 'blue' },
  noProductFound: { shape: shape.magnifier, accent: 'yellow', mark: 'cross' },
  noFavorites: { shape: shape.heart, accent: 'red' },
  signalIndex: { shape: shape.risingChart, accent: 'blue', mark: 'cross' },
  noEvents: { shape: shape.calendar, accent: 'blue' },
  productsMissing: { shape: shape.risingChart, accent: 'yellow', mark: 'alert' },
  noTickets: { shape: shape.envelope, accent: 'blue', mark: 'plus' },
  rating: { shape: shape.star, accent: 'green' },
  call: { shape: shape.handset, accent: 'green' },
  callFailed: { shape: shape.handset, accent: 'red', mark: 'cross' },
  callToSchedule: { shape: shape.calendar, accent: 'green', mark: 'clock' },
  callScheduled: { shape: shape.calendar, accent: 'green', mark: 'check' },
  maintenance: { shape: shape.gear, accent: 'yellow', mark: 'clock' },
});
