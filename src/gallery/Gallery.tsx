/// <reference types="expo/types" />
import { useEffect, useState, type ReactNode } from 'react';
import { ScrollView, View } from 'react-native';
import { Surroundings } from '@/app/Surroundings';
import { loadFonts } from '@/platform/fonts';
import { theme } from '@/ui/theme';

void loadFonts();

/** Draws a component in one of its states, or opens an overlay. */
export type Example = () => ReactNode | void;

/** Every other file of this folder exports its `examples` by name. */
const files = require.context('.', false, /^\.\/(?!Gallery)\w+\.tsx$/);
const all = files.keys().flatMap((path: string) => {
  const { examples } = files<{ examples: Record<string, Example> }>(path);
  const thing = path.slice('./'.length, -'.tsx'.length);
  return Object.entries(examples).map(([state, show]) => [`${thing}/${state}`, show] as const);
});

/** Shows the example that the address names, or else the list of them all. */
export const Gallery = () => {
  const name = new URLSearchParams(globalThis.location.search).get('example');
  const example = all.find(([other]) => other === name)?.[1];
  return <Surroundings>{example ? <Show example={example} /> : <Names />}</Surroundings>;
};

const Show = ({ example }: { example: Example }) => {
  const [content, setContent] = useState<ReactNode>();
  useEffect(() => {
    const timer = setTimeout(() => setContent(example() ?? null));
    return () => clearTimeout(timer);
  }, [example]);
  return <View style={{ flex: 1, padding: 20, gap: 12, backgroundColor: theme.lightGrey1 }}>{content}</View>;
};

const Names = () => (
  <ScrollView style={{ backgroundColor: theme.lightGrey1 }}>
    {all.map(([name]) => (
      <a key={name} href={`?example=${encodeURIComponent(name)}`}>
        {name}
      </a>
    ))}
  </ScrollView>
);
