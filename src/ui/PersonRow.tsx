import { StyleSheet, Text, View } from 'react-native';
import { defaultUserProfilePicture } from '@/core/constants';
import { capitalizeEachWord } from '@/core/text/capitalizeEachWord';
import { colors, fonts, isTablet, moderateScale, size } from '@/core/theme';
import { Picture } from '@/device/Picture';
import { Touchable } from './Touchable';

type PersonRowProps = {
  photo?: string;
  name?: string;
  /** What they are, as "CANDIDATE". */
  type?: string;
  /** Of the one chosen. */
  selected?: boolean;
  /** Without it the row is no button. */
  onPress?: () => void;
};

export function PersonRow({ photo, name, type, selected, onPress }: PersonRowProps) {
  const person = (
    <>
      <Picture source={photo || defaultUserProfilePicture} style={styles.photo} />
      <View style={styles.texts}>
        <Text numberOfLines={1} style={styles.name}>
          {name}
        </Text>
        {Boolean(type) && (
          <Text style={[styles.type, selected && styles.selectedType]}>{capitalizeEachWord(type ?? '')}</Text>
        )}
      </View>
    </>
  );
  if (!onPress) return <View style={styles.row}>{person}</View>;
  return (
    <Touchable aria-current={selected} onPress={onPress} style={[styles.row, selected && styles.selected]}>
      {person}
    </Touchable>
  );
}

const PHOTO = moderateScale(isTablet ? 24 : 40);

const styles = StyleSheet.create({
  row: { alignItems: 'center', borderRadius: 10, flexDirection: 'row', gap: 12, padding: 10 },
  selected: { backgroundColor: colors.Highlight },
  photo: { borderRadius: PHOTO / 2, height: PHOTO, width: PHOTO },
  texts: { flex: 1, minWidth: 0 },
  name: { color: colors.primaryBlack, fontFamily: fonts.medium, fontSize: size.title },
  type: { color: colors.dimGray, fontFamily: fonts.regular, fontSize: size.description },
  selectedType: { color: colors.primaryBlack },
});
