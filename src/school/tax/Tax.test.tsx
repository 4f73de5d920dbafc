import { fireEvent, screen } from '@testing-library/react-native';
import * as pickFile from '@/device/pickFile';
import { press, settled } from '@/testing/actions';
import { renderScreen } from '@/testing/renderScreen';
import { Tax } from './Tax';

const REGISTRY = '/gst/validate/get';
const JAIPUR = '08AABCR1234M1Z5';
const PUNE = '27AAECB5678K1Z3';

const field = (label: string) => screen.getByLabelText(label);
const textIn = (label: string) => field(label).props.value;

async function type(label: string, text: string) {
  fireEvent.changeText(field(label), text);
  await settled();
}

async function upload(name: string, type: string, size = 4) {
  const file = new File(['%PDF'], name, { type });
  jest.spyOn(pickFile, 'pickDocument').mockResolvedValue({ uri: name, name, type, size, file });
  await press('Upload Document');
}

beforeEach(() => {
  jest.spyOn(console, 'warn').mockImplementation();
});

test('the registry answers for the number in the field, and for no other', async () => {
  const { backend } = await renderScreen('Tax', Tax, { account: 'institute' });
  await press('Update');
  const late = backend.hold(REGISTRY);
  await type('GST Number', JAIPUR);
  await type('GST Number', PUNE);
  await late();
  expect([textIn('City'), textIn('PAN Number')]).toEqual(['Pune', 'AAECB5678K']);

  await type('GST Number', PUNE.slice(0, -1));
  expect(textIn('City')).toBe('');
  await type('GST Number', '99AAAAA0000A1Z0');
  expect(screen.getByText('Please enter a valid GST number')).toBeOnTheScreen();

  backend.misbehave(REGISTRY, { status: 503 }, 1);
  await press('UPDATE');
  expect(screen.getByText(/^The GST number could not be checked/)).toBeOnTheScreen();
  await press('OK');

  await press('UPDATE');
  expect(screen.getByText('Please enter a valid GST number')).toBeOnTheScreen();
  expect(screen.getByText(/^Please upload your address proof/)).toBeOnTheScreen();
  expect(backend.requestsTo('/tax-information/save')).toEqual([]);
});

test('a failed save keeps the form; once saved, the next one updates', async () => {
  const { backend } = await renderScreen('Tax', Tax, { account: 'institute' });
  await press('Update');
  await type('GST Number', JAIPUR);
  await type('Institution Address Line 2', 'Near the mill');
  await upload('proof.png', 'image/png');
  expect(screen.getByText(/^Invalid file type/)).toBeOnTheScreen();
  await upload('proof.pdf', 'application/pdf', 2 * 1024 * 1024 + 1);
  expect(screen.getByText(/less than or equal to 2 MB$/)).toBeOnTheScreen();
  await upload('proof.pdf', 'application/pdf', 2 * 1024 * 1024);
  expect(screen.getByText('proof.pdf')).toBeOnTheScreen();

  backend.misbehave('/tax-information/save', { status: 503 }, 1);
  await press('UPDATE');
  await press('OK');
  expect(textIn('Institution Address Line 2')).toBe('Near the mill');

  // Even where the saved record cannot be read back.
  backend.misbehave('/tax-information/get', { status: 503 }, 1);
  await press('UPDATE');
  await press('OK');
  await type('DUNS Number', '123456789');
  await press('UPDATE');
  expect(backend.requestsTo('/tax-information/save').map(({ status }) => status)).toEqual([503, 201]);
  expect(backend.requestsTo('/tax-information/update')).toMatchObject([
    { status: 202, body: { city: 'jaipur', addressLine2: 'Near the mill', dunsNumber: '123456789' } },
  ]);
  await press('OK');
  expect(field('GST Number').props.readOnly).toBe(true);

  // What is typed while the form is being saved stays, too.
  const answer = backend.hold('/tax-information/update');
  await press('UPDATE');
  await type('DUNS Number', '987654321');
  await answer();
  expect(textIn('DUNS Number')).toBe('987654321');
});

test.each([
  [503, 'The tax information could not be loaded.'],
  [404, 'Update your tax information here'],
])('after a %i the screen says "%s"', async (status, text) => {
  await renderScreen('Tax', Tax, {
    account: 'institute',
    prepare: ({ misbehave }) => misbehave('/tax-information/get', { status }, 1),
  });
  expect(screen.getByText(text)).toBeOnTheScreen();
});
