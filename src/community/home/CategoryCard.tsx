import { StyleSheet, Text, View } from 'react-native';
import type { CommunityInfo } from '@/core/records/posts';
import { colors, fonts, isTablet, moderateScale, size } from '@/core/theme';
import { CardButton } from '@/ui/CardButton';
import { gradient } from '@/ui/gradient';
import { RemoteIcon } from '@/ui/RemoteIcon';
import type { CommunityCategory } from './api';

type CategoryCardProps = {
  category: CommunityCategory & { data: CommunityInfo };
  /** Its place in the list decides about its colours. */
  position: number;
  /** Beside the contributions. */
  countsMembers: boolean;
  onPress: () => void;
};

const gradients = [
  ['#41d4ce', '#0a83be'],
  ['#f6ef78', '#caf681'],
  ['#77eaad', '#41d4ce'],
  ['#9ff197', '#77eaad'],
].map((pair) => gradient(`linear-gradient(180deg, ${pair.join(', ')})`));

export function CategoryCard({ category, position, countsMembers, onPress }: CategoryCardProps) {
  const { data, uniqueUserCount = 0, postCount = 0 } = category;
  const name = data.name ?? data.title;

  return (
    <View style={[styles.card, gradients[position % gradients.length]]}>
      <View style={styles.circle}>{data.imageUrl && <RemoteIcon uri={data.imageUrl} size={24} />}</View>
      <View style={styles.texts}>
        <Text style={styles.name}>{name}</Text>
        <Text numberOfLines={2} style={styles.text}>
          {data.shortDescription}
        </Text>
        <View style={styles.divider} />
        <Text style={styles.text}>
          {countsMembers && (
            <>
              Members: <Text style={styles.count}>{uniqueUserCount}</Text>
              <Text style={styles.faint}> | </Text>
            </>
          )}
          Contributions: <Text style={styles.count}>{postCount}</Text>
        </Text>
      </View>
      <CardButton label={name} onPress={onPress} />
    </View>
  );
}

const CIRCLE = 50;

const styles = StyleSheet.create({
  card: {
    alignItems: 'center',
    borderRadius: 10,
    flexDirection: 'row',
    gap: moderateScale(12),
    padding: moderateScale(isTablet ? 8 : 12),
  },
  circle: {
    alignItems: 'center',
    backgroundColor: '#FFFFFF5E',
    borderRadius: CIRCLE / 2,
    height: CIRCLE,
    justifyContent: 'center',
    width: CIRCLE,
  },
  texts: { flex: 1, gap: 4 },
  name: { color: colors.primaryBlack, fontFamily: fonts.semibold, fontSize: size.title },
  text: { color: colors.primaryBlack, fontFamily: fonts.regular, fontSize: size.description },
  divider: { backgroundColor: '#EEEEEE', height: 1, marginVertical: 2 },
  count: { fontFamily: fonts.semibold },
  faint: { color: '#FFFFFF42' },
});
