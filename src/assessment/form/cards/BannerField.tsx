import { StyleSheet, Text } from 'react-native';
import { colors, fonts, moderateScale, size } from '@/core/theme';
import { FormField } from '@/ui/form/FormField';
import { AppIcon } from '@/ui/icons/AppIcon';
import { Touchable } from '@/ui/Touchable';
import type { StoredFile } from '../values';
import { ImageUpload } from './ImageUpload';

type BannerFieldProps = {
  banner: StoredFile | null;
  userId: string;
  onChange: (banner: StoredFile | null) => void;
  error?: string;
};

/** The picture at the head of the registration page. */
export const BannerField = ({ banner, userId, onChange, error }: BannerFieldProps) => (
  <FormField error={error}>
    <ImageUpload name="Banner" image={banner} height={150} userId={userId} onChange={onChange}>
      {(pick) => (
        <Touchable accessibilityLabel="Upload Banner" onPress={pick} style={styles.place}>
          <AppIcon name="Image" size={moderateScale(28)} color={colors.OldPink} />
          <Text style={styles.label}>Upload Banner</Text>
          <Text style={styles.hint}>Recommended size - 1600 X 400</Text>
        </Touchable>
      )}
    </ImageUpload>
  </FormField>
);

const styles = StyleSheet.create({
  place: {
    alignItems: 'center',
    borderColor: colors.OldPink,
    borderRadius: 12,
    borderStyle: 'dashed',
    borderWidth: 1,
    gap: 4,
    padding: moderateScale(16),
  },
  label: { color: colors.OldPink, fontFamily: fonts.medium, fontSize: size.title },
  hint: { color: colors.dimGray, fontFamily: fonts.regular, fontSize: size.description },
});
