import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useEffect } from 'react';
import { OtpModal } from './OtpModal';
import { codeIn } from './rules';
import { useOtpExchange } from './useOtpExchange';

const wrongCode = { status: '404 NOT_FOUND', message: 'Wrong code' };
const verify = jest.fn();
const resend = jest.fn();
const onAccepted = jest.fn();

const Stack = createNativeStackNavigator();

function Host() {
  const exchange = useOtpExchange({
    verify,
    isAccepted: ({ message }) => message === 'Success!',
    onAccepted,
    resend,
    resentSeconds: 100,
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: one code is sent
  useEffect(() => exchange.start('first'), []);
  return <OtpModal exchange={exchange} />;
}

const boxes = () => screen.getByLabelText('Code of 4 digits');
const press = (name: string) => act(async () => fireEvent.press(screen.getByRole('button', { name })));
const pass = (seconds: number) => act(() => jest.advanceTimersByTime(seconds * 1000));

beforeEach(() => {
  jest.useFakeTimers();
  render(
    <NavigationContainer>
      <Stack.Navigator>
        <Stack.Screen name="host" component={Host} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
});
afterEach(() => jest.useRealTimers());

test.each([
  ['12a', '12'],
  ['Your code is 4821.', '4821'],
  ['Within 15 minutes: 0042', '0042'],
  ['Ticket 482157', '4821'],
])('"%s" holds the code %s', (text, code) => {
  expect(codeIn(text)).toBe(code);
});

test('a wrong code is taken out, and said for two seconds', async () => {
  verify.mockResolvedValueOnce(wrongCode);
  fireEvent.changeText(boxes(), '123');
  expect(screen.getByRole('button', { name: 'Continue' })).toBeDisabled();
  fireEvent.changeText(boxes(), '1234');
  await press('Continue');

  expect(screen.getByText('Wrong code')).toBeTruthy();
  expect(boxes()).toHaveProp('value', '');
  pass(2);
  expect(screen.queryByText('Wrong code')).toBeNull();
});

test('only a code that was sent again counts anew, with its own transaction', async () => {
  expect(screen.getByText('OTP will expire in 05:00')).toBeTruthy();
  pass(299);
  expect(screen.getByText('OTP will expire in 00:01')).toBeTruthy();
  pass(1);

  resend.mockResolvedValueOnce(null).mockResolvedValueOnce('second');
  await press('Resend OTP');
  expect(screen.getByText('The code could not be sent. Please try again.')).toBeTruthy();
  await press('Resend OTP');
  expect(screen.getByText('OTP will expire in 01:40')).toBeTruthy();
  expect(screen.queryByText('The code could not be sent. Please try again.')).toBeNull();

  verify.mockResolvedValueOnce({ message: 'Success!' });
  fireEvent.changeText(boxes(), '5678');
  await press('Continue');
  expect(verify).toHaveBeenLastCalledWith({ otp: '5678', transactionId: 'second' });
  expect(onAccepted).toHaveBeenCalledWith('second');
  expect(screen.queryByLabelText('Code of 4 digits')).toBeNull();
});

test('a code that is accepted after "Cancel" leads nowhere', async () => {
  let answer = (_: object) => {};
  verify.mockReturnValueOnce(new Promise((resolve) => (answer = resolve)));
  onAccepted.mockClear();
  fireEvent.changeText(boxes(), '1234');
  fireEvent.press(screen.getByRole('button', { name: 'Continue' }));
  await press('Cancel');
  await act(async () => answer({ message: 'Success!' }));
  expect(onAccepted).not.toHaveBeenCalled();
});
