import { Page } from '@/ui/page/Page';
import { NoResultContent } from '@/ui/states/NoResultContent';

/** For a page that a link opened without saying whom it is about. */
export const NothingChosen = () => (
  <Page>
    <NoResultContent
      alone
      image="noProductFound"
      title="Data Tidak Ditemukan"
      subTitle="Silakan buka halaman ini dari Dashboard Referral."
    />
  </Page>
);
