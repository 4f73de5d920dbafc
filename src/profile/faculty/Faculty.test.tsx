import { screen } from '@testing-library/react-native';
import { auth_service } from '@/core/session';
import { actAs } from '@/core/session/acting';
import { passTime } from '@/testing/actions';
import { renderScreen } from '@/testing/renderScreen';
import { accounts, profiles } from '../../../backend/data/accounts';
import { Faculty } from './Faculty';
import { convertSectionsToNumbers } from './rules';

test.each([
  ['five', ['A', 'B'], 'Class 5A,  Class 5B'],
  ['TEN', ['NA'], 'Class 10NA'],
  ['TWELVE', ['C'], 'TWELVEC'],
  ['TEN', [], ''],
  [undefined, ['A'], ''],
])('%s %j', (studentClass, sectionType, label) => {
  expect(convertSectionsToNumbers({ studentClass, sectionType })).toBe(label);
});

const [, member] = profiles.faculty;

test.each(['ACTIVE', 'INACTIVE'])('a member who is %s', async (facultyStatus) => {
  jest.useFakeTimers();
  const { route } = await renderScreen('EditFaculty', Faculty, {
    account: 'linked',
    prepare: async ({ misbehave }) => {
      // One bad entry costs that entry only.
      const classSectionSubjectList = [null, ...(member?.classSectionSubjectList ?? [])];
      const body = { ...member, facultyStatus, classSectionSubjectList };
      misbehave('/faculty/get', { reply: { statusCode: 200, status: '200 OK', body } });
      await actAs({ type: 'FACULTY', id: member?.id, userId: member?.userId });
    },
  });
  await passTime(100);
  const hasLeft = facultyStatus === 'INACTIVE';
  expect(route().name).toBe(hasLeft ? 'HomeBase' : 'EditFaculty');
  expect((await auth_service.getUserDetails())?.userId).toBe(hasLeft ? accounts.linked.user.userId : member?.userId);
  if (!hasLeft) expect(screen.getByText('Class 5A,  Class 5B')).toBeOnTheScreen();
});
