import { z } from 'zod';
import type { EconomicEvent } from '@/model/signals';
import { INDEX_REGIONS, REGIONS, RELEASES, US_WEEKLY, type Release } from '../../fixtures/economicEvents';
import { accepts, oneOf, repeated, text } from '../../http/fields';
import { type Call, Reply, signedIn } from '../../http/operations';
import { pageNumber, paginate } from '../../http/paging';
import { seeded } from '../../market/random';
import { flagPath } from '../../pages/flags';
import { refuseUnless } from '../../refusal';
import { DAY_MS, jakartaTime } from '../../serverTime';
import { instrumentIn } from './research';

const MAX_DAYS = 800;

/** A region has one release per working day, in a four-week cycle; the USA two. `day` counts from 1970. */
const eventsOf = (currency: string, day: number, { world, origin }: Call): EconomicEvent[] => {
  const region = REGIONS[currency];
  const start = new Date(day * DAY_MS);
  const weekday = start.getUTCDay() - 1;
  if (!region || weekday < 0 || weekday > 4) return [];
  const place = Object.keys(REGIONS).indexOf(currency);
  const turn = Math.floor((day - weekday) / 7) * 5 + weekday + place * 3;
  const random = seeded(day * 10 + place);

  const event = ([title, level, usual, unit]: Release, time: string): EconomicEvent => {
    const figure = () => (usual + (random() - 0.5) * Math.max(0.4, Math.abs(usual) / 15)).toFixed(1) + unit;
    const date = `${start.toISOString().slice(0, 10)} ${time}:00`;
    const [previous, forecast, actual] = [figure(), figure(), figure()];
    return {
      date,
      level,
      title,
      region_name: region.name,
      img_url: origin + flagPath(currency),
      previous,
      forecast,
      actual: date <= jakartaTime(world.now()) ? actual : '',
    };
  };
  const daily = event(RELEASES[turn % RELEASES.length]!, region.time);
  return currency === 'USD' ? [daily, event(US_WEEKLY[weekday]!, '22:00')] : [daily];
};

export const calendar = signedIn({
  'GET /v3/trading-tool/economic-event': accepts(
    {
      query: {
        symbol: text,
        start_date: z.iso.date(),
        end_date: z.iso.date().optional(),
        'level[]': repeated(oneOf('high', 'medium', 'low')).refine((levels) => levels.length > 0),
        page: pageNumber,
      },
    },
    (call) => {
      const { start_date, end_date = start_date, 'level[]': levels, page } = call.query;
      const { code, base, quote } = instrumentIn(call);
      const first = Date.parse(start_date) / DAY_MS;
      const length = Date.parse(end_date) / DAY_MS - first + 1;
      refuseUnless(length > 0 && length <= MAX_DAYS, 'Periode tidak valid.');
      const currencies = [INDEX_REGIONS[code] ?? base, quote];
      const events = Array.from({ length }, (_, day) =>
        currencies.flatMap((currency) => eventsOf(currency, first + day, call)),
      )
        .flat()
        .filter(({ level }) => levels.includes(level))
        .sort((one, other) => one.date.localeCompare(other.date));
      const { items, total, size } = paginate(events, page);
      return new Reply({ status: 1, data: items, totalCount: total, size });
    },
  ),
});
