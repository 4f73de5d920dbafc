import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { usePageTitle } from '@/core/navigation/usePageTitle';
import { articleId, type NewsArticle } from '@/core/records/articles';
import { deckReader } from '@/core/session';
import { colors } from '@/core/theme';
import { MessageModal } from '@/ui/MessageModal';
import { recordView } from '../articles/articleActions';
import { DraggableCard } from './DraggableCard';
import { ReportSheet } from './ReportSheet';
import type { Direction } from './useSwipe';

type SwipeCardProps = {
  data: readonly NewsArticle[];
  signedIn: boolean;
  mayDiscuss: boolean;
  back: () => void;
  save: (article: NewsArticle) => void;
};

/** Articles to go through one by one, round and round. Only the top card is drawn, and the one that comes next beneath it. */
export function SwipeCard({ data, signedIn, mayDiscuss, back, save }: SwipeCardProps) {
  // The turn tells a card from the same one a round later.
  const [top, setTop] = useState({ index: 0, turn: 0 });
  const [pulledDown, setPulledDown] = useState(false);
  const [reporting, setReporting] = useState(false);
  const [answer, setAnswer] = useState('');

  const step = (by: 1 | -1) => ({ index: (top.index + by + data.length) % data.length, turn: top.turn + by });
  const articleAt = (index: number) => data[index] ?? {};
  const article = articleAt(top.index);
  usePageTitle(article.header);

  const handleSwiped = (direction: Direction) => {
    if (direction !== 'down' && articleId(article)) {
      recordView(article, direction === 'left' ? 'DISLIKE' : 'LIKE', deckReader);
    }
    setTop(step(direction === 'down' ? -1 : 1));
    setPulledDown(false);
  };

  const handleReported = (reply: string) => {
    setReporting(false);
    const message = reply === 'Successful' ? 'Your request is received. Action will follow as per abuse policy' : reply;
    // Once the sheet has left.
    setTimeout(() => setAnswer(message), 1000);
  };

  return (
    <View style={styles.deck}>
      {[step(pulledDown ? -1 : 1), top].map(({ index, turn }) => (
        <DraggableCard
          key={turn}
          article={articleAt(index)}
          onTop={turn === top.turn}
          signedIn={signedIn}
          mayDiscuss={mayDiscuss}
          onBack={back}
          onSave={() => save(articleAt(index))}
          onReport={() => setReporting(true)}
          onSwiped={handleSwiped}
          onPulledDown={setPulledDown}
        />
      ))}
      <ReportSheet
        key={articleId(article)}
        article={article}
        visible={reporting}
        onClose={() => setReporting(false)}
        onSent={handleReported}
      />
      <MessageModal visible={answer !== ''} message={answer} onClose={() => setAnswer('')} />
    </View>
  );
}

const styles = StyleSheet.create({
  deck: { backgroundColor: colors.primaryWhite, flex: 1, overflow: 'hidden' },
});
