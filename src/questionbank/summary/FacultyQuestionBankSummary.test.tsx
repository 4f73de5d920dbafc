import { act, screen } from '@testing-library/react-native';
import { store } from '@/core/store';
import { setRemainingTime, setStatus } from '@/core/store/accountDeletion';
import { actAsTeacher } from '@/testing/actAsTeacher';
import { press } from '@/testing/actions';
import type { Backend } from '@/testing/connectBackend';
import { renderScreen } from '@/testing/renderScreen';
import { FacultyQuestionBankSummary } from './FacultyQuestionBankSummary';

const PROFILE = '/faculty/get-by-customurl';

const open = (prepare?: (backend: Backend) => unknown) =>
  renderScreen('FacultyQuestionBankSummary', FacultyQuestionBankSummary, {
    account: 'faculty',
    prepare: async (backend) => {
      await actAsTeacher();
      await prepare?.(backend);
    },
  });

test('a teacher writes questions while the account stays', async () => {
  const { route } = await open();
  act(() => {
    store.dispatch(setStatus(false));
    store.dispatch(setRemainingTime(125_000));
  });
  await press('+ Create');
  screen.getByText(/permanently deleted in 2 minutes 5 seconds/);
  await press('OK');

  act(() => void store.dispatch(setStatus(true)));
  await press('+ Create');
  expect(route().name).toBe('CreateQustionBank');
});

test('nobody writes questions without the permission', async () => {
  await open(({ misbehave }) =>
    misbehave(PROFILE, { reply: { statusCode: 200, body: { createQuestionBankPermission: false } } }),
  );
  screen.getByRole('button', { name: 'History' });
  expect(screen.queryByRole('button', { name: '+ Create' })).toBeNull();
});
