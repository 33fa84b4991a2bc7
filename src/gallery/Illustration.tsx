import { View } from 'react-native';
import { Illustration, type IllustrationName } from '@/ui/illustrations';
import { illustrations } from '@/ui/illustrations/drawings';

const names = Object.keys(illustrations) as IllustrationName[];
const PER_PICTURE = 32;

const from = (first: number) => (
  <View style={{ flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 4 }}>
    {names.slice(first, first + PER_PICTURE).map((name) => (
      <Illustration key={name} name={name} height={66} />
    ))}
  </View>
);

export const examples = Object.fromEntries(
  Array.from({ length: Math.ceil(names.length / PER_PICTURE) }, (_, index) => [
    `sheet ${index + 1}`,
    () => from(index * PER_PICTURE),
  ]),
);
