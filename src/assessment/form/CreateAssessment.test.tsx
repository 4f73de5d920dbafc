import { StackActions } from '@react-navigation/native';
import { act, screen } from '@testing-library/react-native';
import { navigationRef } from '@/core/navigation/navigationRef';
import { actAsTeacher } from '@/testing/actAsTeacher';
import { press, settled } from '@/testing/actions';
import { renderScreen } from '@/testing/renderScreen';
import { CreateAssessment } from './CreateAssessment';

const DRAFT = '/draft/get';
const SAVE = '/draft/assignment/create';

const fromLibrary = (questionId: string) => ({
  questionId,
  questionText: `Asked by ${questionId}`,
  options: ['a', 'b'],
  correctOption: 1,
});

/** From the list of assessments, to which the form returns. */
async function openDraft() {
  act(() => navigationRef.navigate('AssessmentSummary'));
  act(() =>
    navigationRef.dispatch(
      StackActions.push('CreateAssessment', { formSubmitType: 'DRAFT', assessmentId: 'draft-food' }),
    ),
  );
  await settled();
}

test('a draft is saved only once it has come, with what the library added to it', async () => {
  jest.spyOn(console, 'warn').mockImplementation();
  const { backend } = await renderScreen('CreateAssessment', CreateAssessment, {
    account: 'faculty',
    prepare: async ({ misbehave }) => {
      await actAsTeacher();
      misbehave(DRAFT, { status: 503 }, 1);
      misbehave(SAVE, { status: 503 }, 1);
    },
  });
  await openDraft();
  screen.getByText('The assessment could not be loaded.');
  expect(screen.queryByRole('button', { name: 'Save Draft' })).toBeNull();
  await press('Try again');

  const choose = async (...ids: string[]) => {
    act(() => navigationRef.setParams({ libraryQuestions: ids.map(fromLibrary) }));
    await settled();
  };
  await choose('one', 'two');
  await press('Delete Question 3');
  // Back from elsewhere, what was deleted stays away.
  act(() => navigationRef.navigate('AssemblyList'));
  await settled();
  act(navigationRef.goBack);
  await settled();
  expect(screen.queryByText('Asked by one')).toBeNull();
  screen.getByText('Asked by two');

  await press('Save Draft');
  screen.getByText('Something went wrong');
  await press('OK');
  await press('Save Draft');
  expect(backend.requestsTo(SAVE)).toMatchObject([
    { status: 503 },
    { status: 201, body: { id: 'draft-food', questionList: [{}, {}, { id: 'two' }] } },
  ]);
});

test('what is written is given up only on purpose, and a draft saved behind another screen is done with', async () => {
  const { backend, route, goBack } = await renderScreen('CreateAssessment', CreateAssessment, {
    account: 'faculty',
    prepare: actAsTeacher,
  });
  await openDraft();
  await press('Back');
  expect(route().name).toBe('AssessmentSummary');

  await openDraft();
  await press('Delete Question 1');
  await press('Back');
  await press('No');
  expect(route().name).toBe('CreateAssessment');

  const release = backend.hold(SAVE);
  await press('Save Draft');
  act(() => navigationRef.navigate('AssemblyList'));
  await release();
  await goBack();
  expect(route().name).toBe('AssessmentSummary');
});
