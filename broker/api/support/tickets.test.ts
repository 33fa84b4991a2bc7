import { withBroker } from '../../testing';

const { signIn } = withBroker();

test('a ticket is its owner’s alone, and is rated only once it is closed', async () => {
  const { api } = await signIn('live@qiva.test');
  const [{ id: ticket_id }] = (await api('GET', '/v3/ticket/my-ticket')).body.data;
  const other = await signIn('partner@qiva.test');
  expect((await other.api('GET', `/v3/ticket/view?id=${ticket_id}`)).status).toBe(400);

  const rate = async (rating_score: number | null) =>
    (await api('POST', '/v3/ticket/rating-ticket', { ticket_id, rating_score, rating_description: '-' }))
      .status;
  expect(await rate(5)).toBe(400);
  await api('POST', '/v3/ticket/closed', { ticket_id });
  expect([await rate(null), await rate(5)]).toEqual([400, 200]);
});
