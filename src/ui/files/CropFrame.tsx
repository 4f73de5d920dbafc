import { type GestureResponderHandlers, StyleSheet, View } from 'react-native';
import { colors } from '@/core/theme';
import type { PictureSize } from '@/device/cropPicture';
import { Picture } from '@/device/Picture';
import { areaOf, type Cut, type CutChange } from './cut';

type CropFrameProps = {
  uri: string;
  /** On the screen. */
  frame: PictureSize;
  cut: Cut;
  /** Not known before the picture has loaded. */
  pictureRatio: number | undefined;
  panHandlers: GestureResponderHandlers;
  onChange: (change: CutChange) => void;
  onLoad: (pictureRatio: number) => void;
  onError: () => void;
};

const STEP = 0.1;

/** The picture moves as under a finger. */
const arrowKeys = new Map<string, CutChange>([
  ['ArrowLeft', { right: -STEP }],
  ['ArrowRight', { right: STEP }],
  ['ArrowUp', { down: -STEP }],
  ['ArrowDown', { down: STEP }],
]);

/** Shows the part of a picture that is kept. It is moved by a drag or the arrow keys. */
export function CropFrame({ uri, frame, cut, pictureRatio, panHandlers, ...on }: CropFrameProps) {
  const frameRatio = frame.width / frame.height;
  const area = areaOf(cut, pictureRatio ?? frameRatio, frameRatio);
  // Enlarged by a transform only: for each new size the picture would be read again.
  const width = frame.width / (area.width * cut.zoom);
  const height = frame.height / (area.height * cut.zoom);

  const keyboard = {
    tabIndex: 0 as const,
    'aria-keyshortcuts': [...arrowKeys.keys()].join(' '),
    onKeyDown(event: { key: string; preventDefault: () => void }) {
      const change = arrowKeys.get(event.key);
      if (!change) return;
      event.preventDefault();
      on.onChange(change);
    },
  };

  return (
    <View
      {...panHandlers}
      {...keyboard}
      role="group"
      aria-label="The part of the picture that is kept"
      style={[styles.frame, ownsTouches, frame]}
    >
      <Picture
        accessibilityLabel="The chosen picture"
        source={{ uri }}
        contentFit="fill"
        onLoad={({ source }) => on.onLoad(source.width / source.height)}
        onError={on.onError}
        style={[
          styles.picture,
          {
            width,
            height,
            transform: [
              { translateX: -area.left * width * cut.zoom },
              { translateY: -area.top * height * cut.zoom },
              { scale: cut.zoom },
            ],
          },
          !pictureRatio && styles.loading,
        ]}
      />
    </View>
  );
}

/** In a browser, a drag neither scrolls the page nor selects on it. The toolkit's types lack both. */
const ownsTouches: object = { touchAction: 'none', userSelect: 'none' };

const styles = StyleSheet.create({
  frame: { backgroundColor: colors.lightGray, borderRadius: 8, cursor: 'pointer', overflow: 'hidden' },
  picture: { pointerEvents: 'none', transformOrigin: 'top left' },
  loading: { opacity: 0 },
});
