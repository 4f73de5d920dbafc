import { screen } from '@testing-library/react-native';
import { actAs } from '@/core/session/acting';
import { press } from '@/testing/actions';
import { renderScreen } from '@/testing/renderScreen';
import { AssessmentQuestionLibrary } from './AssessmentQuestionLibrary';

const SUGGESTIONS = '/recommend/questionbank/get-question-bank-library-suggestion';

const suggestion = (questionId: string) => ({
  questionId,
  questionText: `Question ${questionId}`,
  options: ['a', 'b'],
});

test('the ticked questions go back to the form, and those it has stay ticked', async () => {
  const { backend, route } = await renderScreen('AssessmentQuestionLibrary', AssessmentQuestionLibrary, {
    account: 'faculty',
    params: {
      classSectionPairs: [{ class: 'SEVEN' }, { class: 'EIGHT' }],
      aggregatedSubjects: [{ id: 's', name: 'Science' }],
      selectedSubjectId: 's',
      selectedTopicsName: [],
      addedQuestions: [{ id: 'b' }],
    },
    prepare: async ({ misbehave }) => {
      await actAs({ type: 'FACULTY', userId: 'user-tomas-faculty', instituteId: 'school-riverbend' });
      misbehave(SUGGESTIONS, { reply: { status: 200, data: ['a', 'b', 'c'].map(suggestion) } });
    },
  });
  expect(backend.requestsTo(SUGGESTIONS)).toMatchObject([
    { query: { className: 'SEVEN,EIGHT', subject: 'Science', topicName: '', pageType: 'ASSIGNMENT', page: '0' } },
  ]);
  expect(screen.getByRole('checkbox', { name: 'Question b' })).toBeDisabled();

  await press('Select All', 'checkbox');
  await press('Select All', 'checkbox');
  await press('Add Selected Questions');
  screen.getByText('No questions selected.');
  await press('OK');
  await press('Question c', 'checkbox');
  await press('Question a', 'checkbox');
  await press('Add Selected Questions');
  expect(route()).toMatchObject({
    name: 'CreateAssessment',
    params: { libraryQuestions: [{ questionId: 'a' }, { questionId: 'c' }] },
  });
});
