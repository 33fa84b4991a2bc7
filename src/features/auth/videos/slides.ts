/** The welcome page's videos, each with a poster image. */
export const slides = [
  {
    title: 'Trading di QIVA\nlegal dan aman',
    text: 'Semua transaksi di QIVA dijamin aman\nkarena teregulasi BAPPEBTI.',
    video: require('../../../../assets/videos/legality-vid.mp4'),
    poster: require('../../../../assets/videos/poster-legality.png'),
  },
  {
    title: 'Trading lebih pede dan anti bingung',
    text: 'Gunakan Trading Signal dan Sentiment Analysis, untuk cari referensi dan pertajam analisis trading.',
    video: require('../../../../assets/videos/video2.mp4'),
    poster: require('../../../../assets/videos/poster2.png'),
  },
  {
    title: 'Gratis belajar dan \nberlatih trading',
    text: 'Pelajari dasar trading di QIVA Academy, lalu asah skill trading dengan Akun Demo.',
    video: require('../../../../assets/videos/video3.mp4'),
    poster: require('../../../../assets/videos/poster3.png'),
  },
];

export const background = {
  video: require('../../../../assets/videos/background-video.mp4'),
  poster: require('../../../../assets/videos/poster-background.jpg'),
};
