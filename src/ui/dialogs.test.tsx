import { act, render, screen } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { Text } from 'react-native';
import { colors } from '@/core/theme';
import { handleBackKey } from '@/device/backKey';
import { pressBackKey } from '@/testing/actions';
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

beforeEach(() => {
  calls.length = 0;
});

test.each<[string, ReactElement, string[]]>([
  ['answers a question with its left button', <ConfirmationModal key="" {...question} />, ['left']],
  ['leaves a question', <ConfirmationModal key="" {...question} onDismiss={note('left alone')} />, ['left alone']],
  ['closes a message', <MessageModal key="" visible message="No" onClose={note('closed')} />, ['closed']],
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

test('the back key is for the newest dialog, also of two that open at once, and for the older one after it', () => {
  const dialogs = (...open: string[]) => (
    <>
      <Overlay visible={open.includes('alert')} label="" onDismiss={note('alert')}>
        <Text>alert</Text>
      </Overlay>
      <Overlay visible={open.includes('page')} label="" onDismiss={note('page')}>
        <Overlay visible={open.includes('notice')} label="" onDismiss={note('notice')}>
          <Text>notice</Text>
        </Overlay>
      </Overlay>
    </>
  );
  render(dialogs('page', 'notice'));
  pressBackKey();
  screen.rerender(dialogs('page', 'notice', 'alert'));
  // A screen that opens beneath them wants the key as well.
  const release = handleBackKey(note('screen'));
  pressBackKey();
  screen.rerender(dialogs('page'));
  pressBackKey();
  screen.rerender(dialogs());
  pressBackKey();
  release();
  expect(calls).toEqual(['notice', 'alert', 'page', 'screen']);
});
