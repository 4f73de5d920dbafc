import { screen } from '@testing-library/react-native';
import { downloadFile } from '@/device/downloadFile';
import { press } from '@/testing/actions';
import type { AccountName } from '@/testing/connectBackend';
import { radioProject } from '@/testing/radioProject';
import { renderScreen } from '@/testing/renderScreen';
import { BandroDetails } from './BandroDetails';

jest.mock('@/device/downloadFile');

const SEND = '/backend/project/send-for-approval';
const open = (account?: AccountName, requestingUserId?: string) =>
  renderScreen('BandroDetails', BandroDetails, { account, params: { item: radioProject, requestingUserId } });

test('a teacher completes a project: only what was accepted is done', async () => {
  jest.spyOn(console, 'warn').mockImplementation();
  const { backend } = await open('faculty', 'user-tomas-faculty');

  await press('Mark Completed');
  await press('Continue');
  screen.getByText('Please select at least one faculty');

  await press('Select Faculty: Select Faculty');
  await press('Erik Solberg');
  await press('Continue');
  backend.misbehave(SEND, { status: 503 }, 1);
  await press('Yes');
  screen.getByText('Something went wrong');

  await press('Continue');
  screen.getByText('Are you sure you want to assign Erik Solberg as the approver for evaluation?');
  await press('Yes');
  expect(screen.queryByText('Send for Approval')).toBeNull();
  expect(screen.queryByRole('button', { name: 'Mark Completed' })).toBeNull();
});

test('a student gets the summary as a document; a visitor only looks', async () => {
  jest.mocked(downloadFile).mockResolvedValue('opened');
  await open('candidate', 'user-mira');
  await press('View Summary');
  expect(downloadFile).toHaveBeenCalledWith(expect.stringMatching(/\.pdf$/), 'Zentrovia_Radio Riverbend.pdf');

  await open();
  screen.getByText('Community: Debate And Speaking');
  expect(screen.queryByRole('button', { name: 'View Summary' })).toBeNull();
  await press('Contribution', 'tab');
  expect(screen.queryByRole('button', { name: 'Add a contribution' })).toBeNull();
});
