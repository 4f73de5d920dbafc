import { StyleSheet, Text, View } from 'react-native';
import { colors, fonts, size } from '@/core/theme';
import { Picture } from '@/device/Picture';
import { AppIcon } from '@/ui/icons/AppIcon';
import { Touchable } from '@/ui/Touchable';

type NewsItemProps<Item> = {
  /** The address of a picture. */
  image: string;
  content: string;
  genre: string;
  /** What the row stands for. */
  item: Item;
  /** Told of a press before `onPress`. */
  setSelectedData: (item: Item) => void;
  onPress: (item: Item) => void;
  /** Not shown. */
  title?: string;
  selectedData?: Item;
};

/** A row in a list of audio tracks. */
export function NewsItem<Item>({ image, content, genre, item, setSelectedData, onPress }: NewsItemProps<Item>) {
  const choose = () => {
    setSelectedData(item);
    onPress(item);
  };

  return (
    <Touchable accessibilityLabel={content} onPress={choose} style={styles.row}>
      <View style={styles.frame}>
        <Picture source={image} style={styles.picture} />
      </View>
      <View style={styles.texts}>
        <Text numberOfLines={2} style={styles.content}>
          {content}
        </Text>
        <Text style={styles.genre}>{genre}</Text>
      </View>
      <AppIcon name="Like_Fill" size={18} color={colors.OldPink} />
      <AppIcon name="Ellipsis-Vertical" size={18} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: { alignItems: 'center', flexDirection: 'row', gap: 10, padding: 10 },
  frame: {
    alignItems: 'center',
    backgroundColor: colors.primaryWhite,
    height: 50,
    justifyContent: 'center',
    width: 50,
  },
  picture: { backgroundColor: colors.lavenderGray, height: 40, width: 40 },
  texts: { flex: 1 },
  content: { color: colors.primaryBlack, fontFamily: fonts.bold, fontSize: size.description },
  genre: { color: colors.dimGray, fontFamily: fonts.regular, fontSize: size.smallText },
});
