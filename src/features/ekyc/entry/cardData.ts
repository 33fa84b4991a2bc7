import type { AccountTypeCard } from '@/model/registration';
import { capitalizeFirstLetter } from '@/pure/texts';
import { theme } from '@/ui/theme';

const HEADER_COLORS: Record<string, string> = {
  'raw 10k': theme.depositNow,
  standard: theme.blue3,
  'ultra low': theme.greenDemo,
  pro: theme.proAccountHeaderColor,
  'pro rebate': theme.liveLabel,
};

export const cardHeaderColor = ({ account_type }: AccountTypeCard) =>
  HEADER_COLORS[account_type.toLowerCase()] ?? theme.dark2;

/** The text from the mark on, or all of it when the mark is missing. */
const from = (mark: string, text: string) => text.slice(Math.max(0, text.indexOf(mark)));

/** Shortens "Spread mulai dari 0.8 pips" to "Mulai 0.8". Other wordings stay as they are. */
const spreadOf = (text: string) => {
  const [, start, pips] = /^Spread (\S+) dari (\d+\.\d+)/.exec(text) ?? [];
  return start ? capitalizeFirstLetter(`${start} ${pips}`) : text;
};

/** The rows of a card, which are cut out of the server's sentences about its benefits. */
export const findCardData = ({ benefit, minimum_deposit_info }: AccountTypeCard) => {
  const find = (word: string) =>
    Object.values(benefit ?? {}).find(({ description }) => description?.includes(word));
  const read = (word: string, cut: (description: string) => string | undefined) => {
    const entry = find(word);
    return entry && cut(entry.description);
  };
  return {
    deposit: from('IDR', minimum_deposit_info?.[0] ?? '-'),
    commission: read('Komisi', (text) => from('$', text)),
    spread: read('Spread', spreadOf),
    size: read('Ukuran transaksi', (text) =>
      capitalizeFirstLetter(text.replace(/^Ukuran transaksi /, '').replaceAll('dari ', '')),
    ),
    leverage: read('Leverage', (text) => /Leverage (\d+:\d+)/.exec(text)?.[1] ?? ''),
    hasRewards: find('rewards')?.benefit_type === 'pros',
    rebate: read('Rebate', (text) => text.replace('Rebate', '').trim()) || false,
  };
};
