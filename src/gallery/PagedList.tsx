import { Label } from '@/ui/Label';
import { PagedList } from '@/ui/lists/PagedList';
import { NoTransaction } from '@/ui/states/NoTransaction';

const actions = { more: () => {}, retry: () => {}, reload: () => {} };
const rows = ['Deposit berhasil', 'Penarikan diproses', 'Akun Live disetujui'];

const example = (state: 'loading' | 'ready' | 'failed', items: string[]) => () => (
  <PagedList
    list={{ ...actions, state, items }}
    renderItem={({ item }) => <Label line={48}>{item}</Label>}
    empty={<NoTransaction type="notification" />}
  />
);

export const examples = {
  'first page loading': example('loading', []),
  'first page failed': example('failed', []),
  empty: example('ready', []),
  'next page loading': example('loading', rows),
  'next page failed': example('failed', rows),
};
