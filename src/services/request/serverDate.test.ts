import { readServerDate, serverNow } from './serverDate';

test.each(['GET', 'POST'])('an answer to a %s that was held up does not put the clock back', (method) => {
  const answered = (ago: number) => {
    const time = Date.now() - ago;
    const headers = new Headers({ date: new Date(time).toUTCString() });
    readServerDate({ headers } as Response, method, time);
  };
  answered(0);
  answered(600_000);
  expect(Math.abs(serverNow() - Date.now())).toBeLessThan(2000);
});
