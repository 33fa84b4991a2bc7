import { createContext, memo, use } from 'react';
import { act, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { Freeze } from './Freeze';

const FrozenContext = createContext(false);
const WidthContext = createContext(0);

const Width = () => <Text>{use(WidthContext)}</Text>;
const Section = memo(() => <Width />);
const Content = () => (
  <>
    <Text>{use(WidthContext)}</Text>
    <Section />
  </>
);
const Page = memo(() => (
  <Freeze freeze={use(FrozenContext)}>
    <Content />
  </Freeze>
));
const app = (width: number, isFrozen: boolean) => (
  <FrozenContext value={isFrozen}>
    <WidthContext value={width}>
      <Page />
    </WidthContext>
  </FrozenContext>
);

test('all of a page learns of a context that changed while it was frozen', async () => {
  const { rerender } = render(app(360, false));
  await act(async () => rerender(app(360, true)));
  await act(async () => rerender(app(412, true)));
  await act(async () => rerender(app(412, false)));
  expect(screen.getAllByText('412')).toHaveLength(2);
});
