import { StyleSheet, Text, View } from 'react-native';
import { colors, fonts, size } from '@/core/theme';
import { SmallButton } from '@/ui/SmallButton';
import type { StoredFile } from '../values';
import { ImageUpload } from './ImageUpload';

type PromotionFieldProps = {
  promotion: StoredFile | null;
  userId: string;
  onChange: (promotion: StoredFile | null) => void;
};

/** The picture that promotes the assessment. */
export const PromotionField = ({ promotion, userId, onChange }: PromotionFieldProps) => (
  <ImageUpload name="Promotion" image={promotion} height={200} userId={userId} onChange={onChange}>
    {(pick) => (
      <View style={styles.field}>
        <SmallButton glyph="Upload" label="Upload" onPress={pick} />
        <Text style={styles.hint}>Recommended size - 470 X 345</Text>
        <Text style={styles.hint}>(.jpg, .jpeg | Max.: 2Mb)</Text>
      </View>
    )}
  </ImageUpload>
);

const styles = StyleSheet.create({
  field: { alignItems: 'center', gap: 4 },
  hint: { color: colors.dimGray, fontFamily: fonts.regular, fontSize: size.description },
});
