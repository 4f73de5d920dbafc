import { type ReactNode, type RefObject, useRef, useState } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { colors } from '@/core/theme';
import { Overlay } from '../Overlay';

type PopoverProps = {
  visible: boolean;
  /** What a screen reader calls it. */
  label: string;
  /** The control that it belongs to. */
  anchor: RefObject<View | null>;
  /** Else it opens towards the larger half of the window. */
  above?: boolean;
  /** A press outside, and the back key. */
  onClose: () => void;
  children: ReactNode;
};

/** A small card beside the control that opened it. */
export const Popover = ({ visible, label, onClose, ...card }: PopoverProps) => (
  <Overlay
    visible={visible}
    label={label}
    onDismiss={onClose}
    onPressOutside={onClose}
    animation="none"
    backdrop="transparent"
  >
    <Card {...card} />
  </Overlay>
);

const GAP = 4;
const MARGIN = 12;

type CardProps = Pick<PopoverProps, 'anchor' | 'above' | 'children'>;

function Card({ anchor, above, children }: CardProps) {
  const ground = useRef<View>(null);
  const cardWidth = useRef(0);
  const [place, setPlace] = useState<ViewStyle>(styles.unplaced);

  // Both are measured: in a wide browser window the app does not begin at the window's edge.
  const findPlace = () =>
    ground.current?.measureInWindow((left, top, width, height) =>
      anchor.current?.measureInWindow((x, y, controlWidth, controlHeight) => {
        const start = x - left;
        const end = start + controlWidth;
        const upper = y - top;
        const lower = upper + controlHeight;
        const wanted = start > width - end ? end - cardWidth.current : start;
        setPlace({
          ...(above || lower > height / 2 ? { bottom: height - upper + GAP } : { top: lower + GAP }),
          left: Math.max(MARGIN, Math.min(wanted, width - cardWidth.current - MARGIN)),
        });
      }),
    );

  return (
    <View ref={ground} onLayout={findPlace} style={styles.ground}>
      <View
        onLayout={({ nativeEvent }) => {
          cardWidth.current = nativeEvent.layout.width;
          findPlace();
        }}
        style={[styles.card, place]}
      >
        {children}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  ground: { ...StyleSheet.absoluteFill, pointerEvents: 'box-none' },
  unplaced: { opacity: 0 },
  card: {
    backgroundColor: colors.primaryWhite,
    borderRadius: 12,
    boxShadow: '0 2px 16px #00000033',
    maxWidth: '94%',
    padding: 8,
    position: 'absolute',
  },
});
