import { fireEvent, render, screen } from '@testing-library/react-native';
import { Profiler, useState } from 'react';
import { TextField } from './form/TextField';
import { Overlay } from './Overlay';
import { OverlayHost } from './OverlayHost';

function CodeDialog({ onDrawn }: { onDrawn: () => void }) {
  const [code, setCode] = useState('1');
  return (
    <Overlay visible label="">
      <Profiler id="" onRender={onDrawn}>
        <TextField label="Code" value={code} onChangeText={(text) => setCode(text.replace(/\D/g, ''))} />
      </Profiler>
    </Overlay>
  );
}

test('a field in a dialog never gets back its former text while somebody types', () => {
  const drawn = jest.fn();
  render(
    <OverlayHost>
      <CodeDialog onDrawn={drawn} />
    </OverlayHost>,
  );
  const texts = new Set();
  drawn.mockImplementation(() => texts.add(screen.getByLabelText('Code').props.value));
  fireEvent.changeText(screen.getByLabelText('Code'), '12');
  expect([...texts]).toEqual(['12']);

  // What does not belong there is taken out again.
  fireEvent.changeText(screen.getByLabelText('Code'), '12x');
  expect(screen.getByLabelText('Code').props.value).toBe('12');
});
