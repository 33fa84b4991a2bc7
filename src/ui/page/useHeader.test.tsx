import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator, type NativeStackHeaderProps } from '@react-navigation/native-stack';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Text } from 'react-native';
import { type HeaderOptions, NavigationHeader } from './NavigationHeader';
import { useHeader } from './useHeader';

const Stack = createNativeStackNavigator();
const header = ({ options }: NativeStackHeaderProps) => <NavigationHeader {...(options as HeaderOptions)} />;

const Pager = () => {
  const [page, setPage] = useState(1);
  useHeader({ renderRight: () => <Text>{page} of 3</Text>, backFunction: () => setPage(page + 1) });
  return null;
};

test("a page's header shows what the page says now, beside what its entry says", () => {
  render(
    <NavigationContainer>
      <Stack.Navigator screenOptions={{ header }}>
        <Stack.Screen name="pager" component={Pager} options={{ title: 'Perjanjian' }} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  expect(screen.getByRole('heading')).toHaveTextContent('Perjanjian');
  expect(screen.getByText('1 of 3')).toBeOnTheScreen();
  fireEvent.press(screen.getByRole('button', { name: 'Kembali' }));
  expect(screen.getByText('2 of 3')).toBeOnTheScreen();
});
