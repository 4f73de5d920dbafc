import { StyleSheet, Text, View } from 'react-native';
import { colors, fonts, moderateScale, size } from '@/core/theme';
import { Picture } from '@/device/Picture';
import { RoundAction } from '@/ui/RoundAction';
import type { Announcement } from '../records';

type AnnouncementRowProps = {
  announcement: Announcement;
  locked: boolean;
  onEdit: () => void;
  onRemove: () => void;
};

export const AnnouncementRow = ({
  announcement: { title, message, attachmentUrl },
  locked,
  onEdit,
  onRemove,
}: AnnouncementRowProps) => (
  <View role="article" aria-label={title} style={styles.row}>
    {attachmentUrl && <Picture source={attachmentUrl} contentFit="cover" style={styles.picture} />}
    <View style={styles.texts}>
      <Text numberOfLines={2} style={styles.title}>
        {title}
      </Text>
      <Text numberOfLines={2} style={styles.message}>
        {message}
      </Text>
    </View>
    <RoundAction glyph="Edit" label={`Edit ${title}`} disabled={locked} onPress={onEdit} />
    <RoundAction glyph="Delet_Stroke" label={`Remove ${title}`} disabled={locked} onPress={onRemove} />
  </View>
);

const styles = StyleSheet.create({
  row: {
    alignItems: 'center',
    backgroundColor: colors.lavenderGray,
    borderRadius: 10,
    flexDirection: 'row',
    gap: 10,
    padding: 10,
  },
  picture: { borderRadius: 6, height: moderateScale(48), width: moderateScale(36) },
  texts: { flex: 1 },
  title: { color: colors.primaryBlack, fontFamily: fonts.medium, fontSize: size.title },
  message: { color: colors.dimGray, fontFamily: fonts.regular, fontSize: size.description },
});
