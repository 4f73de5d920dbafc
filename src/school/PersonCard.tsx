import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { defaultUserProfilePicture } from '@/core/constants';
import { colors, fonts, moderateScale, size } from '@/core/theme';
import { Picture } from '@/device/Picture';
import { cardLook } from '@/ui/cardLook';
import { FieldLine } from '@/ui/FieldLine';
import { Touchable } from '@/ui/Touchable';

type PersonCardProps = {
  photo?: string;
  name: string;
  /** Without it the name is no button. */
  onOpen?: () => void;
  /** The lines under the name. */
  children: ReactNode;
  /** The buttons at the foot. */
  actions: ReactNode;
};

/** Somebody of a school, in a list of its people. */
export function PersonCard({ photo, name, onOpen, children, actions }: PersonCardProps) {
  const person = (
    <>
      <Picture source={photo || defaultUserProfilePicture} style={styles.photo} />
      <Text style={styles.name}>{name}</Text>
    </>
  );
  return (
    <View role="article" aria-label={name} style={styles.card}>
      <FieldLine label="Name:">
        {onOpen ? (
          <Touchable onPress={onOpen} style={styles.person}>
            {person}
          </Touchable>
        ) : (
          <View style={styles.person}>{person}</View>
        )}
      </FieldLine>
      {children}
      <View style={styles.actions}>{actions}</View>
    </View>
  );
}

const PHOTO = moderateScale(36);

const styles = StyleSheet.create({
  card: { ...cardLook, gap: 8, padding: moderateScale(14) },
  person: { alignItems: 'center', flexDirection: 'row', flexShrink: 1, gap: 10, minHeight: 44, minWidth: 0 },
  photo: { borderRadius: PHOTO / 2, height: PHOTO, width: PHOTO },
  name: {
    color: colors.primaryBlack,
    flexShrink: 1,
    fontFamily: fonts.semibold,
    fontSize: size.title,
    minWidth: 0,
  },
  actions: { alignSelf: 'flex-end', flexDirection: 'row', gap: 12, paddingTop: 4 },
});
