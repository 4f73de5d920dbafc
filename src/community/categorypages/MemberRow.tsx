import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { colors, fonts, moderateScale, size } from '@/core/theme';
import { ScrollRow } from '@/ui/ScrollRow';
import type { CommunityMember } from './api';
import { MemberCard, type MemberLook } from './MemberCard';

type MemberRowProps = {
  title: string;
  members: CommunityMember[];
  look: MemberLook;
  /** Beside the title. */
  action?: ReactNode;
};

/** The members of one kind, side by side. */
export const MemberRow = ({ title, members, look, action }: MemberRowProps) => (
  <View>
    <View style={styles.heading}>
      <Text accessibilityRole="header" style={styles.title}>
        {title}
      </Text>
      {action}
    </View>
    {members.length > 0 ? (
      <ScrollRow style={styles.row} contentContainerStyle={styles.cards}>
        {members.map((member) => (
          <MemberCard key={member.userId} member={member} look={look} />
        ))}
      </ScrollRow>
    ) : (
      <Text style={styles.none}>Oops! It looks like there's no data to display right now</Text>
    )}
  </View>
);

/** Of the page. */
const MARGIN = moderateScale(12);

const styles = StyleSheet.create({
  heading: {
    marginBottom: 6,
    alignItems: 'center',
    flexDirection: 'row',
    justifyContent: 'space-between',
    minHeight: 44,
  },
  title: { color: colors.OldPink, fontFamily: fonts.semibold, fontSize: size.header },
  // Scrolls from edge to edge.
  row: { marginHorizontal: -MARGIN },
  cards: { gap: MARGIN, paddingBottom: 6, paddingHorizontal: MARGIN },
  none: {
    color: colors.dimGray,
    fontFamily: fonts.regular,
    fontSize: size.title,
    padding: moderateScale(20),
    textAlign: 'center',
  },
});
