import { act, fireEvent, screen } from '@testing-library/react-native';
import { getCurrentRoute, pop } from '@/services/navigation';
import { advanceTime, renderRoute, resetApp, serve, signedIn, toast } from '@/services/testing';
import AcademicDetail from './AcademicDetail';
import { EbookList } from './EbookList';
import SearchTutorial from './SearchTutorial';
import { videoAddress } from './SpreadoutVideo';
import { TutorialList } from './TutorialList';

jest.mock('@/platform/ipAddress', () => ({ getIpAddress: async () => '10.0.0.2' }));
jest.mock('@/ui/page/WebPage', () => ({}));

beforeEach(async () => {
  jest.useFakeTimers();
  resetApp();
  await signedIn();
});

test.each([
  ['beyond the list', { position: 9 }, true, 13],
  ['before the list', { position: -1 }, true, 11],
  ['that the search has found, by itself', { detail: { id: 12, video_type_id: 1 } }, false, 12],
])('a course plays a video %s', async (_case, params, isPressed, video_id) => {
  serve(() => [200, { status: 1, data: [11, 12, 13].map((id) => ({ id })) }]);
  renderRoute('AcademicDetail', { AcademicDetail }, { course_id: 5, ...params });
  await advanceTime(10);
  if (isPressed) fireEvent.press(screen.getByRole('button', { name: 'Putar video' }));
  await advanceTime(10);
  expect(getCurrentRoute()?.params).toEqual({ course_id: 5, video_id, user_id: 1, ip_address: '10.0.0.2' });
});

test('an id from a link adds nothing to the address of the video page', () =>
  expect(videoAddress({ course_id: '1&user_id=9', video_id: 2, user_id: 3 })).toMatch(
    /\?course_id=1%26user_id%3D9&video_id=2&user_id=3&ip_address=&autoplay=0$/,
  ));

test('the video page loads nothing when no video is named', () => expect(videoAddress({})).toBe(''));

test('an e-book whose details fail hides none', async () => {
  serve((path, { address }) => {
    if (path.endsWith('list')) return [200, { status: 1, data: [{ id: 1 }, { id: 2 }] }];
    return address.endsWith('id=1') ? 'unreachable' : [200, { status: 1, data: {} }];
  });
  renderRoute('Academic', { Academic: EbookList });
  await advanceTime(100);
  expect(screen.getAllByTestId('ebook')).toHaveLength(2);
});

test('the e-books are read without a title at first, and with an empty one after a cleared search', async () => {
  const queries: string[] = [];
  serve((_path, { address }) => {
    queries.push(decodeURIComponent(new URL(address).search));
    return [200, { status: 1, data: [] }];
  });
  renderRoute('Academic', { Academic: EbookList });
  await advanceTime(10);
  for (const text of ['emas', '']) {
    fireEvent.changeText(screen.getByPlaceholderText('Cari E-Book'), text);
    await advanceTime(600);
    await advanceTime(10);
  }
  expect(queries).toEqual(['', '?search[title]=emas', '?search[title]=']);
});

test('a refused topic leaves the tutorials as they were', async () => {
  serve((path, { address }) => {
    if (!path.endsWith('search-tutorial')) return 'unreachable';
    return address.includes('video_topic_id')
      ? [400, { errors: { message: { id: 'Topik ditutup' } } }]
      : [200, { status: 1, data: [{ id: 1, video_title: 'Pemula' }], totalCount: 1 }];
  });
  renderRoute('Academic', { Academic: TutorialList });
  await advanceTime(10);
  fireEvent.press(screen.getByRole('button', { name: /^Filter/ }));
  const { callback } = getCurrentRoute()!.params as { callback: (topics: object[]) => void };
  act(() => {
    callback([{ name: 'Emas', value: 5 }]);
    pop();
  });
  await advanceTime(10);
  await advanceTime(10);
  expect(toast()).toBe('Topik ditutup');
  expect(screen.getByText('Pemula')).toBeTruthy();
});

test('only the newest search counts', async () => {
  serve(async (_path, { address }) => {
    const q = new URL(address).searchParams.get('q');
    await new Promise((resolve) => setTimeout(resolve, q === 'lambat' ? 500 : 50));
    return [200, { status: 1, data: [{ id: 1, video_title: `Video ${q}` }] }];
  });
  renderRoute('SearchTutorial', { SearchTutorial });
  for (const text of ['Lambat', 'Cepat']) {
    fireEvent.changeText(screen.getByPlaceholderText('Cari Video ...'), text);
    fireEvent(screen.getByPlaceholderText('Cari Video ...'), 'submitEditing');
    await advanceTime(10);
  }
  await advanceTime(1000);
  expect(screen.getByText('Video cepat')).toBeTruthy();
});
