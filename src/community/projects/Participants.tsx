import { StyleSheet, Text, View } from 'react-native';
import { defaultUserProfilePicture } from '@/core/constants';
import type { Participant } from '@/core/records/projects';
import { colors, fonts, isTablet, moderateScale, size } from '@/core/theme';
import { Picture } from '@/device/Picture';

const MOST = 4;

/** Who takes part, as pictures that overlap; the last place counts those who have none there. */
export function Participants({ people }: { people: readonly Participant[] }) {
  const shown = people.length > MOST ? people.slice(0, MOST - 1) : people;
  if (people.length === 0) return null;

  return (
    <View role="img" aria-label={`Participants: ${people.length}`} style={styles.row}>
      {shown.map(({ profileImage }, place) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: Nothing else tells them apart.
        <Picture key={place} source={profileImage || defaultUserProfilePicture} style={styles.place} />
      ))}
      {shown.length < people.length && (
        <View style={[styles.place, styles.rest]}>
          <Text style={styles.count}>+{people.length - shown.length}</Text>
        </View>
      )}
    </View>
  );
}

const PHOTO = moderateScale(isTablet ? 24 : 36);
const OVERLAP = moderateScale(15);

const styles = StyleSheet.create({
  // The first has none before it to lie over.
  row: { flexDirection: 'row', justifyContent: 'center', paddingLeft: OVERLAP },
  place: {
    borderColor: colors.primaryWhite,
    borderRadius: PHOTO / 2,
    borderWidth: 2,
    height: PHOTO,
    marginLeft: -OVERLAP,
    width: PHOTO,
  },
  rest: { alignItems: 'center', backgroundColor: colors.OldPink, justifyContent: 'center' },
  count: { color: colors.primaryWhite, fontFamily: fonts.semibold, fontSize: size.smallText },
});
