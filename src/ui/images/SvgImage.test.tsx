import { act, render, screen } from '@testing-library/react-native';
import { Image } from 'expo-image';
import { StyleSheet } from 'react-native';
import { API_QIVA } from '@/config/settings';
import { SvgImage } from './SvgImage';

const address = () => screen.UNSAFE_getByType(Image).props.source;
const size = { width: 38, height: 38 };

it.each([
  [{ fullUri: 'https://qiva.test/a.svg', uri: '/b.png' }, 'https://qiva.test/a.svg'],
  [{ fullUri: '', uri: '/b.png' }, `${API_QIVA}/b.png`],
])('shows %j', (props, expected) => {
  render(<SvgImage {...props} {...size} />);
  expect(address()).toBe(expected);
});

it('keeps its place without an address', () => {
  render(<SvgImage fullUri={undefined} {...size} />);
  expect(screen.UNSAFE_queryByType(Image)).toBeNull();
  expect(StyleSheet.flatten((screen.toJSON() as { props: { style: object } }).props.style)).toMatchObject({
    height: 38,
  });
});

it('tells what it stands for until it has come', () => {
  render(<SvgImage fullUri="https://qiva.test/bank.svg" alt="Bank Nusantara" {...size} />);
  expect(screen.getByText('Bank Nusantara')).toBeTruthy();
  act(() => screen.UNSAFE_getByType(Image).props.onLoad({ source: size }));
  expect(screen.queryByText('Bank Nusantara')).toBeNull();
});
