/*
 * Tests the filter drawer from the press on a filter to the request that leaves the client, with
 * the real store, query client and session. Only the client's request method and the focus hook
 * are replaced. The fake service keeps its choice in module variables, which are reset before each
 * test along with the query cache, so that no test sees the answers of another.
 */
import { QueryClientProvider } from '@tanstack/react-query';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import type { AxiosRequestConfig } from 'axios';
import type { EffectCallback } from 'react';
import { I18nextProvider } from 'react-i18next';
import { Provider } from 'react-redux';
import { client } from '@/core/api/client';
import { queryClient } from '@/core/api/queryClient';
import { i18n } from '@/core/i18n';
import { auth_service } from '@/core/session';
import { createStore } from '@/core/store';
import { SnackbarHost } from '@/ui/snackbar';
import { type FilterKind, filterKinds } from './filterKinds';
import { SideModal } from './SideModal';

// The drawer is rendered without a navigator, so a focus visit becomes a plain effect that runs
// again when its callback changes. React is required inside the factory because Jest lifts this
// call above the imports.
jest.mock('@react-navigation/native', () => ({
  useFocusEffect: (visit: EffectCallback) => jest.requireActual('react').useEffect(visit, [visit]),
}));

const categories = { Art: true, Science: false, Travel: false };

/**
 * When set, the service still records the post but answers with an error and keeps its old choice.
 */
let refuses = false;
/** What the service keeps. */
let chosen: string[];
let posted: unknown[];
/**
 * Stands in for every endpoint and tells them apart by the URL. The implementation survives
 * mockClear, which forgets only the recorded calls.
 */
const request = jest.spyOn(client, 'request').mockImplementation(async ({ url = '', data }: AxiosRequestConfig) => {
  if (url.includes('apply-filter')) {
    posted.push(data);
    if (refuses) return { data: { error: 'No' } };
    // Finds the titles under whichever field the filter uses: from a post with categoryFilter
    // ['Art', 'Travel'] it takes that array, as the other values are no arrays.
    chosen = Object.values(data).find(Array.isArray) ?? [];
    return { data: { status: 200 } };
  }
  const options = Object.keys(categories).map((title) => [title, chosen.includes(title)] as const);
  const publishers = options.map(([title, userPublication]) => ({ title, userPublication }));
  // Categories and trending answer with a map such as { Art: true, Science: false }, publications
  // with a list of objects. askOptions has to turn both into the same options.
  const isMap = /(news|trending)-category/.test(url);
  return { data: { status: 200, data: isMap ? Object.fromEntries(options) : publishers } };
});

beforeEach(() => {
  posted = [];
  chosen = ['Art'];
  refuses = false;
  request.mockClear();
  queryClient.clear();
});
afterAll(() => queryClient.clear());

/**
 * Signs a reader in, renders the drawer and opens one filter. The button's name contains "1
 * selected" only once the options have arrived and been counted, as the service starts with Art
 * alone; waiting for it therefore waits for the load.
 */
async function open(kind: FilterKind) {
  await auth_service.setSessionData({ type: 'INDIVIDUAL', userId: '7' }, 'refresh');
  const store = createStore();
  const setModalOpen = jest.fn();
  render(
    <Provider store={store}>
      <QueryClientProvider client={queryClient}>
        <I18nextProvider i18n={i18n}>
          <SideModal modalOpen setModalOpen={setModalOpen} />
        </I18nextProvider>
        <SnackbarHost />
      </QueryClientProvider>
    </Provider>,
  );
  const { title, readCount } = filterKinds[kind];
  fireEvent.press(await screen.findByRole('button', { name: `${title}, 1 selected` }));
  await screen.findByRole('checkbox', { name: 'Art' });
  // Reads the store at the time of the call, so a test sees the count after its save.
  return { setModalOpen, count: () => readCount(store.getState()) };
}

const tick = (name: string) => fireEvent.press(screen.getByRole('checkbox', { name }));
const apply = () => fireEvent.press(screen.getByRole('button', { name: 'Apply' }));

// Starting from Art, Travel is added and Science is ticked and unticked again, which leaves Art
// and Travel. The post must hold both, not just the change, and the count must go from 1 to 2.
test.each([
  ['category', 'categoryFilter'],
  ['trending', 'trendingFilter'],
  ['publication', 'publicationFilter'],
] as const)('the ticks of the %s filter are saved as a whole, counted, and close the drawer', async (kind, field) => {
  const { setModalOpen, count } = await open(kind);
  tick('Travel');
  tick('Science');
  tick('Science');
  apply();
  await waitFor(() => expect(setModalOpen).toHaveBeenCalledWith(false));
  expect(posted).toEqual([{ create_time: expect.any(Number), userId: '7', [field]: ['Art', 'Travel'] }]);
  expect(count()).toBe(2);
});

test('a choice of nothing is not sent; one that was not saved is reported, and closes the drawer too', async () => {
  const { setModalOpen } = await open('category');
  tick('Art');
  apply();
  expect(screen.getByText('Please select at least one option')).toBeOnTheScreen();
  expect(posted).toEqual([]);

  // The drawer is still open with nothing ticked, so ticking Science now makes a choice that is
  // sent and refused.
  refuses = true;
  tick('Science');
  apply();
  expect(await screen.findByText(/could not be saved/)).toBeOnTheScreen();
  await waitFor(() => expect(setModalOpen).toHaveBeenCalledWith(false));
});

// The first press turns the ticks into the reader's own choice, after which newly loaded options
// no longer decide what is ticked.
test('a late answer leaves the ticks set meanwhile', async () => {
  await open('category');
  tick('Travel');
  // Answers just the next request, the refetch below. Its Science is true and its Travel false,
  // the reverse of the reader's ticks, so taking over either value would fail the test.
  request.mockResolvedValueOnce({ data: { status: 200, data: { ...categories, Science: true } } });
  await act(() => queryClient.refetchQueries({ queryKey: ['news filter', 'category'] }));
  expect(screen.getByRole('checkbox', { name: 'Travel' })).toBeChecked();
  expect(screen.getByRole('checkbox', { name: 'Science' })).not.toBeChecked();
});
