import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { Modal, Text } from 'react-native';
import { colors } from '@/core/theme';
import { AlertHost, showAlert } from './alert';
import { ConfirmationModal } from './ConfirmationModal';
import { MessageModal } from './MessageModal';
import { Overlay } from './Overlay';
import { OverlayLoader } from './OverlayLoader';
import { Popup } from './Popup';

const calls: string[] = [];
const note = (name: string) => () => void calls.push(name);

const question = {
  visible: true,
  message: 'Log out?',
  noText: 'Yes',
  onCancel: note('left'),
  yesText: 'No',
  onConfirm: note('right'),
};

const pressBackKey = () => fireEvent(screen.UNSAFE_getByType(Modal), 'requestClose');

beforeEach(() => {
  calls.length = 0;
});

test.each<[string, ReactElement, string[]]>([
  ['answers a question with its left button', <ConfirmationModal key="" {...question} />, ['left']],
  ['leaves a question', <ConfirmationModal key="" {...question} onDismiss={note('left alone')} />, ['left alone']],
  ['closes a message', <MessageModal key="" visible type="error" message="No" onClose={note('closed')} />, ['closed']],
  ['updates the app', <Popup key="" visible onClose={note('update')} onClosePop={note('later')} />, ['update']],
  ['cannot end a loader', <OverlayLoader key="" visible />, []],
])('the back key %s', (_, dialog, expected) => {
  render(dialog);
  pressBackKey();
  expect(calls).toEqual(expected);
});

test.each([
  [{ yesText: 'No' }, colors.buttonColor, colors.primaryWhite],
  [{ yesText: 'START LATER' }, colors.Highlight, colors.primaryWhite],
  [{ yesText: 'Cancel', forPrivacy: true }, colors.primaryWhite, colors.buttonColor],
])('the right button of %o stands out as it should', (props, fill, label) => {
  render(<ConfirmationModal {...question} {...props} />);
  expect(screen.getByRole('button', { name: props.yesText })).toHaveStyle({ backgroundColor: fill });
  expect(screen.getByText(props.yesText)).toHaveStyle({ color: label });
});

test('alerts wait for one another, and each answers by its own buttons', () => {
  render(<AlertHost />);
  act(() => showAlert('', 'Saved', [{ text: 'OK', onPress: note('saved') }]));
  act(() => showAlert('', 'Delete it?', [{ text: 'Cancel' }, { text: 'Delete', onPress: note('deleted') }]));

  expect(screen.queryByText('Delete it?')).toBeNull();
  pressBackKey();
  expect(screen.getByText('Delete it?')).toBeOnTheScreen();
  pressBackKey();
  expect(screen.queryByText('Delete it?')).toBeNull();
  expect(calls).toEqual(['saved']);
});

test('on iOS, which shows one modal only, the newest is seen and the older comes back', () => {
  const dialogs = (message: boolean) => (
    <>
      <Overlay visible={message} label="message">
        <Text>message</Text>
      </Overlay>
      <Overlay visible label="panel">
        <Text>panel</Text>
        <OverlayLoader visible />
      </Overlay>
    </>
  );
  render(dialogs(false));
  expect(screen.getByRole('progressbar')).toBeOnTheScreen();

  screen.rerender(dialogs(true));
  expect(screen.getByText('message')).toBeOnTheScreen();
  expect(screen.queryByText('panel')).toBeNull();

  screen.rerender(dialogs(false));
  expect(screen.getByText('panel')).toBeOnTheScreen();
});
