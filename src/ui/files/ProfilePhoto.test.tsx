import { fireEvent, screen } from '@testing-library/react-native';
import { cropPicture } from '@/device/cropPicture';
import { type PickedFile, pickPictures } from '@/device/pickFile';
import { press, settled } from '@/testing/actions';
import { renderScreen } from '@/testing/renderScreen';
import type { Misbehaviour } from '../../../backend';
import { RoundedButton } from '../RoundedButton';
import { ProfilePhoto } from './ProfilePhoto';
import { useProfilePhoto } from './useProfilePhoto';

jest.mock('@/device/pickFile', () => ({ pickPictures: jest.fn() }));
jest.mock('@/device/cropPicture', () => ({ cropPicture: jest.fn() }));

const UPLOAD = '/backend/file/uploadAttachment';
const onChange = jest.fn();

function Page() {
  const controller = useProfilePhoto({ userId: 'user-1', onChange });
  const load = () => controller.setPhoto({ id: '1', attachmentUrl: 'https://x.example/former.png' });
  return (
    <>
      <ProfilePhoto controller={controller} />
      <RoundedButton label="Load the record" onPress={load} />
    </>
  );
}

function pictureOf(bytes: number): PickedFile {
  const file = new File([new Uint8Array(bytes)], 'me 100%.png', { type: 'image/png' });
  return { uri: 'file:///me.png', name: file.name, type: file.type, size: bytes, file };
}

/** Chooses a picture, which has so many bytes after the crop. */
async function choosePhoto(bytes = 10) {
  jest.mocked(pickPictures).mockResolvedValue([pictureOf(5_000_000)]);
  jest.mocked(cropPicture).mockResolvedValue(pictureOf(bytes));
  await press('Choose a photo');
  fireEvent(screen.getByLabelText('The chosen picture'), 'load', {
    nativeEvent: { source: { width: 4000, height: 3000 } },
  });
  await settled();
}

beforeEach(() => onChange.mockClear());

const open = async () => (await renderScreen('Tax', Page, { account: 'individual' })).backend;

test('a photo of exactly 2 MB is uploaded, shown, and can be removed', async () => {
  const backend = await open();
  await choosePhoto(2_097_152);
  const release = backend.hold(UPLOAD);
  await press('Use photo');
  expect(onChange).toHaveBeenCalledTimes(1);
  expect(screen.getByRole('progressbar', { name: 'Uploading' })).toBeOnTheScreen();

  await release();
  const [{ uri }] = screen.getByLabelText('Profile photo').props.source;
  const stored = await backend.app.request(uri);
  expect((await stored.arrayBuffer()).byteLength).toBe(2_097_152);

  await press('Remove the photo');
  expect(onChange).toHaveBeenCalledTimes(2);
  expect(screen.getByRole('button', { name: 'Choose a photo' })).toBeOnTheScreen();
});

test('one byte more is refused before it is sent', async () => {
  const backend = await open();
  await choosePhoto(2_097_153);
  await press('Use photo');
  expect(screen.getByText('Please upload file less than or equal to 2 MB')).toBeOnTheScreen();
  expect(backend.requests).toEqual([]);
  expect(onChange).not.toHaveBeenCalled();
});

test.each<[string, Misbehaviour]>([
  ['that the backend refuses', { status: 500 }],
  ['without a reply that can be read', { garbage: true }],
  ['whose reply has no address', { reply: { status: '200 OK', body: { id: '7' } } }],
])('an upload %s says so and keeps the former photo', async (_, fault) => {
  jest.spyOn(console, 'warn').mockImplementationOnce(() => {});
  const backend = await open();
  backend.misbehave(UPLOAD, fault);
  await choosePhoto();
  // The record comes while the upload runs.
  const release = backend.hold(UPLOAD);
  await press('Use photo');
  await press('Load the record');
  await release();
  expect(screen.getByText('Your photo could not be uploaded. Please try again.')).toBeOnTheScreen();
  expect(screen.getByLabelText('Profile photo').props.source).toEqual([{ uri: 'https://x.example/former.png' }]);
});

test('an upload can be given up, and its reply changes nothing any more', async () => {
  const backend = await open();
  await choosePhoto();
  const release = backend.hold(UPLOAD);
  await press('Use photo');
  await press('Cancel the upload');
  await release();
  expect(screen.getByRole('button', { name: 'Choose a photo' })).toBeOnTheScreen();
  expect(screen.queryByText(/could not be uploaded/)).toBeNull();
});

test('a cancelled crop changes nothing', async () => {
  const backend = await open();
  await choosePhoto();
  await press('Cancel');
  expect(screen.queryByText('Crop photo')).toBeNull();
  expect(backend.requests).toEqual([]);
  expect(onChange).not.toHaveBeenCalled();
});
