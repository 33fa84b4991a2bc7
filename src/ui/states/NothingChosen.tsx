import { NoResultContent } from './NoResultContent';

/** For a page that was opened without its parameters, as a link can do. */
export const NothingChosen = () => (
  <NoResultContent
    alone
    image="noProductFound"
    title="Data Tidak Ditemukan"
    subTitle="Silakan buka halaman ini dari menunya."
  />
);
