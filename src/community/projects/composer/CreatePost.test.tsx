import { readFileSync } from 'node:fs';
import { fireEvent, screen } from '@testing-library/react-native';
import { pickDocument } from '@/device/pickFile';
import { passTime, press } from '@/testing/actions';
import { radioProject } from '@/testing/radioProject';
import { renderScreen } from '@/testing/renderScreen';
import { BandroDetails } from '../details/BandroDetails';

jest.mock('@/device/pickFile', () => ({ pickDocument: jest.fn() }));

const openComposer = async () => {
  await press('Contribution', 'tab');
  await press('Add a contribution');
};
const text = () => screen.getByLabelText('Text of the post');

test('a contribution with a document is kept until the project has it', async () => {
  jest.spyOn(console, 'warn').mockImplementation();
  jest.useFakeTimers();
  const { backend, route } = await renderScreen('BandroDetails', BandroDetails, {
    account: 'candidate',
    params: { item: radioProject, requestingUserId: 'user-mira' },
  });
  const file = new File([readFileSync('backend/images/community/documents/exam-planner.pdf')], 'plan.pdf', {
    type: 'application/pdf',
  });
  jest
    .mocked(pickDocument)
    .mockResolvedValue({ uri: 'file:///plan.pdf', name: file.name, type: file.type, size: file.size, file });

  await openComposer();
  fireEvent.changeText(text(), 'Our first script');
  await press('PDF');
  await press('Cancel');
  await press('About', 'tab');
  await openComposer();
  expect(text()).toHaveProp('value', 'Our first script');

  await press('Post');
  screen.getByText('Please add a document title to proceed.');
  fireEvent.changeText(screen.getByLabelText('Add document title'), 'Script');

  backend.misbehave('/post/createUpdated', { status: 503 }, 1);
  await press('Post');
  // Too early: the failure is still to be told over this page.
  await press('Cancel');
  await passTime(500);
  await press('OK');
  await press('Post');
  await passTime(500);
  await press('View Post');
  await passTime(500);
  expect(route()).toMatchObject({ name: 'FeedDetails', params: { projectTitle: 'Radio Riverbend' } });
  expect(backend.requestsTo('/post/createUpdated').at(-1)?.body).toMatchObject({
    entityId: radioProject.projectId,
    userId: 'user-mira',
    fileUploadRequest: { title: 'Script' },
  });
});
