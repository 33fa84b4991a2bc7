import { ScrollView } from 'react-native';
import { Illustration, type IllustrationName } from '@/ui/illustrations';
import { illustrations } from '@/ui/illustrations/drawings';

const names = Object.keys(illustrations) as IllustrationName[];

export const examples = {
  all: () => (
    <ScrollView contentContainerStyle={{ flexDirection: 'row', flexWrap: 'wrap', gap: 6 }}>
      {names.map((name) => (
        <Illustration key={name} name={name} height={72} />
      ))}
    </ScrollView>
  ),
};
