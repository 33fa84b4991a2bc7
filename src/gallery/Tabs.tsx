import { View } from 'react-native';
import { Label } from '@/ui/Label';
import { TopTabView } from '@/ui/tabs/TopTabView';

const tabs = (titles: string[], scrollEnabled?: boolean) => () => (
  <View style={{ flex: 1, margin: -20 }}>
    <TopTabView
      availableRoutes={titles.map((title) => ({ key: title, title }))}
      renderScene={({ route }) => <Label style={{ padding: 20 }}>Isi {route.title}</Label>}
      scrollEnabled={scrollEnabled}
    />
  </View>
);

export const examples = {
  three: tabs(['Open', 'Pending', 'History']),
  six: tabs(['Overview', 'Chart', 'Signal', 'Sentiment', 'Berita', 'Kalender']),
  scrolling: tabs(['Semua', 'Breaking News', 'Komoditi', 'Indeks', 'Mata Uang', 'Analisa Teknikal'], true),
};
