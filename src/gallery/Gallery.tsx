/// <reference types="expo/types" />
import { useEffect, useState, type ReactNode } from 'react';
import { ScrollView, View } from 'react-native';
import { App } from '@/app/App';
import { loadSignedIn } from '@/app/loadSignedIn';
import { AppProviders } from '@/app/AppProviders';
import { loadFonts } from '@/platform/display/fonts';
import { navigate, navigationRef } from '@/services/navigation';
import { theme } from '@/ui/theme';

/** Draws a component in one of its states, or opens an overlay. */
type Example = () => ReactNode | void;

/** Every other file of this folder exports its `examples`, each under the name of its state. */
const files = require.context('.', true, /^\.\/(?!Gallery\.)[\w/-]+\.tsx$/);
const all = files.keys().flatMap((path: string) => {
  const { examples = {} } = files<{ examples?: Record<string, Example> }>(path);
  const thing = path.slice('./'.length, -'.tsx'.length);
  return Object.entries(examples).map(([state, show]) => [`${thing}/${state}`, show] as const);
});

const wanted = new URLSearchParams(globalThis.location.search).get('example');
if (wanted !== null) void Promise.all([loadFonts(), loadSignedIn()]);

/** For the script that takes pictures of the app's pages. */
Object.assign(globalThis, { isAppReady: navigationRef.isReady, openPage: navigate });

/** Shows the example that `?example=…` names, a list of all for a bare `?example`, and otherwise the app. */
export const Gallery = () => {
  if (wanted === null) return <App />;
  const example = all.find(([name]) => name === wanted)?.[1];
  return <AppProviders>{example ? <Show example={example} /> : <Names />}</AppProviders>;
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
