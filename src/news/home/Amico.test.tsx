/*
 * Runs the invitation through its three endings inside a real navigator and checks that the
 * callback comes exactly once in each. Fake timers stand for the waiting.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { Amico } from './Amico';

const Stack = createNativeStackNavigator();
/**
 * The async variant also lets promises settle between timers, and act applies the resulting
 * renders.
 */
const wait = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));

test.each([
  ['pressed', () => fireEvent.press(screen.getByRole('button', { name: 'Tap to view your decks' })), true],
  ['left alone', () => {}, false],
  ['on show when the reader leaves', () => screen.unmount(), false],
])('an invitation to the decks that is %s is reported once', async (_, leave, opensDecks) => {
  jest.useFakeTimers();
  const callDeckEligibilty = jest.fn();
  render(
    <NavigationContainer>
      <Stack.Navigator>
        <Stack.Screen name="Home">{() => <Amico callDeckEligibilty={callDeckEligibilty} />}</Stack.Screen>
        <Stack.Screen name="Decks">{() => <Text>The decks</Text>}</Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>,
  );
  await wait(1000);
  expect(screen.getByText('Tap to view your decks')).toBeOnTheScreen();
  leave();
  // Lasts as long as the invitation's time on show, so a timer left running after a press or an
  // unmount would report a second time.
  await wait(5000);

  // After unmounting there is no tree to search. Otherwise the pattern matches the invitation as
  // well as the Decks screen, so an empty list proves that the invitation is gone.
  const texts = screen.toJSON() ? screen.queryAllByText(/decks/).map(({ props }) => props.children) : [];
  expect(texts).toEqual(opensDecks ? ['The decks'] : []);
  expect(callDeckEligibilty).toHaveBeenCalledTimes(1);
  jest.useRealTimers();
});
