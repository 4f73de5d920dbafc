import { StyleSheet, Text } from 'react-native';
import { colors, fonts, size } from '@/core/theme';
import { Touchable } from '@/ui/Touchable';
import { postSearchSave } from '../api';

type TokenItemProps = {
  item: string;
  changeTitle: (title: string) => void;
  /** Missing for visitors, whose searches are not kept. */
  userId?: string | null;
};

/** A related topic, which can be searched for in turn. */
export function TokenItem({ item, changeTitle, userId }: TokenItemProps) {
  const search = () => {
    changeTitle(item);
    if (userId) postSearchSave({ userId, token: item, type: null }).catch(() => {});
  };

  return (
    <Touchable onPress={search} style={styles.chip}>
      <Text style={styles.text}>{item}</Text>
    </Touchable>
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
  text: { color: colors.primaryBlack, fontFamily: fonts.regular, fontSize: size.title },
});
