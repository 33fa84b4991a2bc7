import type { BannerItem } from '@/model/content';
import { accepts, id, oneOf } from '../../http/fields';
import { Reply, signedIn } from '../../http/operations';
import { type Motif, picturePath } from '../../pages/pictures';

const BANNERS: { title: string; motif: Motif; page?: string; isPersonal?: boolean }[] = [
  { title: 'Trading Competition: Total Hadiah $10,000', motif: 'trophy', page: 'trade-comp-mobile' },
  {
    title: 'Kejutan Trading: Emas 10 Gram Tiap Bulan',
    motif: 'gold',
    page: 'kejutan-trading',
    isPersonal: true,
  },
  { title: 'Robot Trading 24 Jam dengan Nimbo VPS', motif: 'indices', page: 'nimbo-vps-mobile' },
  { title: 'Kumpulkan 5,000 Poin Rewards', motif: 'gift', page: 'promo-point-mobile' },
  { title: 'Spread Rendah untuk Forex Major', motif: 'currencies' },
];

export const banners = signedIn({
  'GET /v3/config/list-banner': accepts({ query: { type: oneOf('home_screen_banner') } }, ({ origin }) =>
    BANNERS.map(({ title, motif, page, isPersonal }, index): BannerItem => ({
      id: 301 + index,
      banner_title: title,
      file_url: origin + picturePath(motif, { headline: title, size: '960x378' }),
      link_url: page ? `${origin}/site/${page}` : '',
      has_link: Boolean(page),
      extra_params: isPersonal ? 1 : null,
    })),
  ),

  // The app doesn't read this reply: its hints come as content cards.
  'GET /v3/client-hints/my-hints': accepts(
    { query: { client_id: id, live_id: id.optional() } },
    () => new Reply({ status: 1, data: [], priorities: [] }),
  ),
});
