import { useState } from 'react';
import type { CommissionRow } from '@/model/partners';
import { DAY, dayjs } from '@/pure/dates';
import { formatCommissionName, formatEmail } from '@/pure/masks';
import { getCommisionData } from '@/services/api/partners';
import { useDidUpdateEffect, usePagedList } from '@/services/hooks';
import { Notice } from '../parts/DataNotice';
import { rupiahText } from '../parts/format';
import { Column, Columns, Panel, Total } from '../parts/Panel';
import { DateRange } from './controls';
import { ReferralList, useSearchBox } from './ReferralList';

const thisMonth = () => ({
  start_date: dayjs().startOf('month').format(DAY),
  end_date: dayjs().endOf('month').format(DAY),
});

/** What the partner earned from each account between two dates. */
export const Commision = () => {
  const search = useSearchBox('search_commision');
  const [dates, setDates] = useState(thisMonth);
  const [query, setQuery] = useState({ ...dates, search_query: '' });
  const list = usePagedList(getCommisionData, query, { omitFirstPage: true });

  const takeFields = () => setQuery({ ...dates, search_query: search.text });
  useDidUpdateEffect(takeFields, [search.query]);
  const apply = () => {
    takeFields();
    list.reload();
  };

  const total = list.firstReply && (list.firstReply.summary?.total_net_commission_amount ?? 0);
  return (
    <ReferralList
      list={list}
      search={search}
      header={
        <>
          <DateRange label="Tanggal" dates={dates} onChange={setDates} onApply={apply} />
          <Total label="Total Komisi">{total === undefined ? '-' : `${rupiahText(total)} IDR`}</Total>
          <Notice icon="circle-alert">
            Jumlah komisi yang tertera pada dashboard belum final & akan dilakukan penghitungan ulang oleh
            QIVA berdasarkan data riil termutakhir.
          </Notice>
        </>
      }
      empty={{
        title: 'Belum memiliki Komisi',
        desc: 'Saat ini Anda belum memiliki komisi dari referral pada periode ini.',
      }}
      renderRow={(item) => <CommissionCard item={item} />}
    />
  );
};

const CommissionCard = ({ item }: { item: CommissionRow }) => (
  <Panel title={formatCommissionName(item.client_first_name)}>
    <Columns>
      <Column label="Nomor Akun" value={item.account} />
      <Column label="Jenis Akun" value={item.transaction_type_name} />
    </Columns>
    <Columns>
      <Column label="Qty" value={item.total_lot} />
      <Column label="Komisi" value={rupiahText(item.net_commission_amount)} color="greenDescription" />
    </Columns>
    <Columns>
      <Column label="Email" value={formatEmail(item.client_email)} />
    </Columns>
    <Columns>
      <Column label="Deskripsi" value={item.description} />
    </Columns>
  </Panel>
);
