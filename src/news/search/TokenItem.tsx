import { Pressable, StyleSheet, Text } from 'react-native';
import { colors, fonts, size } from '@/core/theme';
import { postSearchSave } from '../api';

type TokenItemProps = {
  item: string;
  changeTitle: (title: string) => void;
  /** Missing for visitors, whose searches are not kept. */
  userId?: string;
};

/** A related topic, which can be searched for in turn. */
export function TokenItem({ item, changeTitle, userId }: TokenItemProps) {
  const search = () => {
    changeTitle(item);
    if (userId) postSearchSave({ userId, token: item, type: null });
  };

  return (
    <Pressable
      accessibilityRole="button"
      onPress={search}
      style={({ pressed }) => [styles.chip, pressed && styles.pressed]}
    >
      <Text style={styles.text}>{item}</Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  chip: {
    borderColor: colors.lightGrayishBlue,
    borderRadius: 22,
    borderWidth: 1,
    justifyContent: 'center',
    minHeight: 44,
    paddingHorizontal: 16,
    paddingVertical: 6,
  },
  pressed: { opacity: 0.7 },
  text: { color: colors.primaryBlack, fontFamily: fonts.regular, fontSize: size.title },
});
