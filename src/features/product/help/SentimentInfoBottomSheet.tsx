import { useAppSelector } from '@/store';
import { closeSentimentSlider } from '@/store/overlays';
import { HelpTopic, HelpSheet } from '@/ui/sheets/HelpSheet';

/** Explains the sentiment analysis, or each of its figures. */
export const SentimentInfoBottomSheet = () => {
  const { visible, type } = useAppSelector(({ generalReducer }) => generalReducer.sentimenBottomSheet);
  return (
    <HelpSheet visible={visible} name="Sentiment" onClose={closeSentimentSlider}>
      {(type ? INTRODUCTION : FIGURES).map(([title, ...texts]) => (
        <HelpTopic key={title} title={title} paragraphs={texts} />
      ))}
    </HelpSheet>
  );
};

const INTRODUCTION = [
  [
    'Sentiment Analysis',
    'Tools berskala global berbasis teknologi NLP (Natural Language Processing) yang mengumpulkan puluhan ribu data dari berita, blog, dan unggahan sosial media. Data tersebut digunakan untuk menentukan tren pergerakan harga dari sebuah instrumen keuangan seperti pasangan mata uang, komoditi, hingga index.',
    'Indikator yang penting untuk dilihat dalam Sentiment Analysis adalah Sentiment Score, Confidence Index, dan Sentiment History.',
  ],
];

const FIGURES = [
  [
    'Sentiment Score',
    'Skor sentimen berdasarkan berita publik dari pasar global terhadap suatu instrumen keuangan dalam jangka waktu 24 jam terakhir. Skor suatu instrumen diupdate berkala setiap 1 jam sekali. Skor dapat sangat negatif (bearish) hingga sangat positif (bullish).',
  ],
  [
    'Confidence Index',
    'Level kepercayaan terhadap suatu Sentiment Score, yang dianalisis dari jumlah volume berita. Semakin tinggi level Confidence Index, maka Sentiment Score semakin dapat dipercaya. Confidence Index diupdate setiap 1 jam sekali.',
  ],
  [
    'Sentiment History',
    'Grafik yang menunjukkan data historikal Sentiment Score dalam 90 hari terakhir. Grafik ini dapat Anda gunakan untuk melihat tren pergerakan sentimen dari berita pasar global terhadap instrumen yang Anda pilih.',
  ],
];
