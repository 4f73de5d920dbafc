import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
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
  return failure && <Notice text={failure} onRetry={onRetry} />;
}

const styles = StyleSheet.create({
  placeholders: { ...rowSpace, flexDirection: 'row' },
});
