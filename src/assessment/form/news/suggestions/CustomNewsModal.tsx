import { Overlay } from '@/ui/Overlay';
import { SuggestionsCard, type SuggestionsCardProps } from './SuggestionsCard';

/** Lets the author pick exactly as many of the suggested questions as were asked for. */
export const CustomNewsModal = ({ visible, ...card }: SuggestionsCardProps & { visible: boolean }) => (
  <Overlay visible={visible} label="Custom Current Affairs Data" onDismiss={card.onClose} animation="slide">
    <SuggestionsCard {...card} />
  </Overlay>
);
