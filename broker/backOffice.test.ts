import { createBroker } from './broker';
import { inbox, notify } from './inbox';

it('decides once, when the time has passed', () => {
  const { world } = createBroker(1, jest.fn());
  const decide = jest.fn();
  world.backOffice.schedule(decide, 3);
  world.tick(2);
  expect(decide).not.toHaveBeenCalled();
  world.tick(1);
  world.tick(10);
  expect(decide).toHaveBeenCalledTimes(1);
});

it('decides nothing while held, and everything in order when released', () => {
  const { world } = createBroker(1, jest.fn());
  const decided: string[] = [];
  world.backOffice.hold();
  world.backOffice.schedule(() => decided.push('first'), 600);
  world.backOffice.schedule(() => decided.push('second'), 1);
  world.tick(10);
  expect(decided).toEqual([]);
  world.backOffice.release();
  expect(decided).toEqual(['first', 'second']);
});

it("notifies one client, in the inbox and on that client's socket", () => {
  const emit = jest.fn();
  const { world } = createBroker(1, emit);
  const [client, other] = world.clients;
  const { id } = notify(world, client!, { type: 'transaction', subject: 'Deposit Berhasil', message: '' });
  expect(inbox(client!)[0]).toMatchObject({ id, subject: 'Deposit Berhasil', is_open: 0 });
  expect(inbox(other!)).not.toContainEqual(expect.objectContaining({ id }));
  expect(emit.mock.calls).toMatchObject([
    [client, { event_code: 'ALL-EVENT-NOTIFICATION', data: [{ unique_id: String(id) }] }],
  ]);
});
