import { View, type ViewStyle } from 'react-native';
import { colors } from '@/core/theme';

type SkeletonShapeProps = { width: ViewStyle['width']; height: number; radius?: number };

export function SkeletonShape({ width, height, radius = 4 }: SkeletonShapeProps) {
  return <View style={{ backgroundColor: colors.lowGrey, borderRadius: radius, height, width }} />;
}
