import { NoResultContent } from './NoResultContent';

/** For a page that was opened without saying what it is about, as a link can do. */
export const NothingChosen = () => (
  <NoResultContent
    alone
    image="noProductFound"
    title="Data Tidak Ditemukan"
    subTitle="Silakan buka halaman ini dari menunya."
  />
);
