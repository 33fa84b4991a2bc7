import { HelpSheet, HelpTopic } from '@/ui/sheets/HelpSheet';

const TERMS = {
  spread: {
    title: 'Apa itu Spread?',
    text: 'Spread adalah nilai selisih antara harga beli (ask) dengan harga jual (bid) mata uang antara trader dengan broker.',
  },
  rewards: {
    title: 'Apa itu QIVA Rewards?',
    text: 'QIVA Rewards adalah program khusus untuk Nasabah QIVA dalam bentuk Poin Rewards yang dapat diperoleh setiap transaksi. Poin Rewards ini dapat ditukarkan dengan berbagai hadiah bertema lifestyle, gadget, travel, otomotif, dan sebagainya.',
  },
  rebate: {
    title: 'Apa itu Rebate?',
    text: 'Rebate adalah bonus yang diberikan pada trader untuk setiap transaksi yang terjadi tanpa melihat hasil profit atau loss.',
  },
};

export type Term = keyof typeof TERMS;

export const TypeOfLiveAccountBottomSheet = ({
  visible,
  type,
  closeModal,
}: {
  visible: boolean;
  type: Term;
  closeModal: () => void;
}) => (
  <HelpSheet visible={visible} name={TERMS[type].title} onClose={closeModal}>
    <HelpTopic title={TERMS[type].title} paragraphs={[TERMS[type].text]} />
  </HelpSheet>
);
