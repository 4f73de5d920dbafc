import { fireEvent, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Text } from 'react-native';
import { pressBackKey } from '@/testing/actions';
import { renderScreen } from '@/testing/renderScreen';
import { Overlay } from '../Overlay';
import { useGuardedExit } from './useGuardedExit';

const askAboutForm = jest.fn();

function Form() {
  const [isOpen, setOpen] = useState(true);
  const [isChanged, setChanged] = useState(false);
  useGuardedExit(askAboutForm, isChanged);

  return (
    <Overlay visible={isOpen} label="Choices" onDismiss={() => setOpen(false)}>
      <Text onPress={() => setChanged(true)}>Choose</Text>
    </Overlay>
  );
}

test('the way back closes the dialog that has changed the form beneath it, and asks about the form after that', async () => {
  await renderScreen('CreateAssessment', Form);
  fireEvent.press(screen.getByText('Choose'));
  pressBackKey();
  expect(screen.queryByText('Choose')).toBeNull();
  expect(askAboutForm).not.toHaveBeenCalled();

  pressBackKey();
  expect(askAboutForm).toHaveBeenCalledTimes(1);
});
