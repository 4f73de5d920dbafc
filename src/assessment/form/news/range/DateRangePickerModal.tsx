import { Overlay } from '@/ui/Overlay';
import { RangeCard, type RangeCardProps } from './RangeCard';

/** Lets the author choose the days that the news are from. */
export const DateRangePickerModal = ({ visible, ...card }: RangeCardProps & { visible: boolean }) => (
  <Overlay visible={visible} label="Set News Date Range" onDismiss={card.onClose} animation="slide">
    <RangeCard {...card} />
  </Overlay>
);
