import { Image, Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import { colors, fonts, moderateScale, size } from '@/core/theme';
import { openAddress } from '@/device/openAddress';
import { AppIcon } from '@/ui/icons/AppIcon';
import { Overlay } from '@/ui/Overlay';
import type { PromotionRecord } from './api';

type PromotionModalProps = {
  /** Without one nothing is shown. */
  promotion: PromotionRecord | null;
  onClose: () => void;
};

export function PromotionModal({ promotion, onClose }: PromotionModalProps) {
  const { message, position, attachment, link } = promotion ?? {};
  const text = <Text style={styles.message}>{message}</Text>;
  const image = attachment?.attachmentUrl ? (
    <Image source={{ uri: attachment.attachmentUrl }} style={styles.image} />
  ) : null;

  return (
    <Overlay visible={promotion !== null} label={message || 'Promotion'} onDismiss={onClose}>
      <View style={styles.card}>
        <ScrollView style={styles.body} contentContainerStyle={styles.content}>
          {position !== 'BELOW' && text}
          {link && image ? (
            <Pressable
              accessibilityRole="button"
              accessibilityLabel={message || 'Promotion'}
              onPress={() => openAddress(link)}
              style={styles.link}
            >
              {image}
            </Pressable>
          ) : (
            image
          )}
          {position === 'BELOW' && text}
        </ScrollView>
        <Pressable
          accessibilityRole="button"
          accessibilityLabel="Close"
          hitSlop={8}
          onPress={onClose}
          style={styles.close}
        >
          <AppIcon name="Close_Bold" size={14} color={colors.primaryWhite} />
        </Pressable>
      </View>
    </Overlay>
  );
}

const styles = StyleSheet.create({
  card: { backgroundColor: colors.primaryWhite, borderRadius: 10, maxHeight: '85%', width: '80%' },
  body: { flexGrow: 0 },
  content: { alignItems: 'center', gap: 20, padding: 20 },
  link: { borderRadius: moderateScale(15), maxWidth: '100%' },
  message: {
    color: colors.primaryBlack,
    fontFamily: fonts.medium,
    fontSize: size.title,
    // Clear of the close button.
    marginHorizontal: 24,
    textAlign: 'center',
  },
  image: {
    borderRadius: moderateScale(15),
    height: moderateScale(250),
    maxWidth: '100%',
    width: moderateScale(250),
  },
  close: {
    alignItems: 'center',
    backgroundColor: colors.OldPink,
    // Stands out from a picture of the same blue.
    borderColor: colors.primaryWhite,
    borderRadius: 15,
    borderWidth: 2,
    height: 30,
    justifyContent: 'center',
    position: 'absolute',
    right: 10,
    top: 10,
    width: 30,
  },
});
