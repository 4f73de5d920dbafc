import { fireEvent, screen } from '@testing-library/react-native';
import * as pickFile from '@/device/pickFile';
import { press, settled } from '@/testing/actions';
import { renderScreen } from '@/testing/renderScreen';
import { QuestionEditor } from './QuestionEditor';

const onSave = jest.fn();
const Editor = () => <QuestionEditor others={[]} userId="u1" onSave={onSave} onCancel={jest.fn()} />;

const type = (field: string, text: string) => fireEvent.changeText(screen.getByLabelText(field), text);

async function attach(name: string, mimeType: string, size = 4) {
  const file = new File(['data'], name, { type: mimeType });
  jest.spyOn(pickFile, 'pickPictures').mockResolvedValue([{ uri: name, name, type: mimeType, size, file }]);
  await press('Upload');
  await press('Image');
}

test('a question with three options, one of them taken out again', async () => {
  await renderScreen('CreateAssessment', Editor, { account: 'faculty' });
  await press('Save');
  expect(screen.getByText('Minimum two options are required')).toBeOnTheScreen();

  await press('+ Option');
  expect(screen.queryByRole('button', { name: /^Remove option/ })).toBeNull();
  await press('+ Option');
  type('Question', 'Which is a prime?');
  for (const [index, text] of ['4', '6', '7'].entries()) type(`Enter option ${index + 1}`, text);
  await press('Option 3 is correct', 'radio');
  await press('Remove option 2');
  await press('Save');

  expect(onSave).toHaveBeenCalledWith({
    id: expect.stringMatching(/^\d+$/),
    isNew: true,
    isSuggestion: false,
    question: 'Which is a prime?',
    options: [
      { id: 0, text: '4', selected: false },
      { id: 2, text: '7', selected: true },
    ],
    comment: '',
    attachment: null,
  });
});

test('a file is attached once it is stored, and what fails is told', async () => {
  jest.spyOn(console, 'warn').mockImplementation();
  const { backend } = await renderScreen('CreateAssessment', Editor, { account: 'faculty' });
  const uploads = () => backend.requestsTo('/backend/file/uploadAttachment').length;

  await attach('large.png', 'image/png', 2 * 1024 * 1024 + 1);
  expect(screen.getByText('Please upload file less than or equal to 2 MB')).toBeOnTheScreen();
  expect(uploads()).toBe(0);

  backend.misbehave('/backend/file/uploadAttachment', { status: 503 }, 1);
  await attach('map.png', 'image/png');
  expect(screen.getByText('The file could not be uploaded. Please try again.')).toBeOnTheScreen();

  await attach('map.png', 'image/png', 2 * 1024 * 1024);
  expect(screen.getByLabelText('Attached document')).toBeOnTheScreen();
  await press('Remove attachment');
  await settled();
  await attach('map.jpg', 'image/jpeg');
  expect(screen.getByLabelText('Attached picture')).toBeOnTheScreen();
});
