import { View } from 'react-native';
import { useAppSelector } from '@/store';
import { closeSentimentSlider } from '@/store/overlays';
import { HelpSheet } from '@/ui/sheets/HelpSheet';
import { Label } from '@/ui/Label';
import { wp } from '@/ui/sizes';
import { createUseStyles } from '@/ui/styles';

/** Explains the sentiment analysis, or each of its figures. */
export const SentimentInfoBottomSheet = () => {
  const styles = useStyles();
  const { visible, type } = useAppSelector(({ generalReducer }) => generalReducer.sentimenBottomSheet);
  return (
    <HelpSheet visible={visible} name="Sentiment" onClose={closeSentimentSlider}>
      {(type ? INTRODUCTION : FIGURES).map(([title, ...texts]) => (
        <View key={title} style={styles.entry}>
          <Label bold role="heading" line={26}>
            {title}
          </Label>
          {texts.map((text) => (
            <Label key={text} size={11} line={20} color="textGrey">
              {text}
            </Label>
          ))}
        </View>
      ))}
    </HelpSheet>
  );
};

const useStyles = createUseStyles(() => ({ entry: { gap: wp(6), marginBottom: wp(15) } }));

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
