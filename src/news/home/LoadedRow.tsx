import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Notice } from '@/ui/Notice';
import { SkeletonList } from '@/ui/SkeletonList';
import { CardRow, rowSpace } from './CardRow';

type LoadedRowProps = {
  /** The cards. */
  children: ReactNode[];
  loading: boolean;
  /** Stands for each card while there are none yet. */
  placeholder: ReactNode;
  /** Says that loading failed. */
  failure: string | false;
  onRetry: () => void;
};

/** A row of cards, or why there are none. */
export function LoadedRow({ children, loading, placeholder, failure, onRetry }: LoadedRowProps) {
  if (children.length > 0) return <CardRow>{children}</CardRow>;
  if (loading) return <SkeletonList card={placeholder} style={styles.placeholders} />;
  if (!failure) return null;
  return (
    <View style={styles.failed}>
      <View aria-hidden style={styles.room}>
        {placeholder}
      </View>
      <View style={styles.notice}>
        <Notice text={failure} onRetry={onRetry} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  placeholders: { ...rowSpace, flexDirection: 'row' },
  // As high as the cards, so that the rows below keep their place.
  failed: { ...rowSpace, flexDirection: 'row' },
  room: { overflow: 'hidden', width: 0 },
  notice: { flex: 1, justifyContent: 'center' },
});
