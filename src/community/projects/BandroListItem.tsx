/*
 * Draws a project as a card with its cover, title, brief, participants and facts, and opens its
 * details when pressed. Whether the project is open to all decides if the institute is named here,
 * and ProjectFacts asks the same question to choose between country and class, so the two parts
 * agree.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, Text, View } from 'react-native';
import { defaultProjectCover } from '@/core/constants';
import type { Project } from '@/core/records/projects';
import { colors, fonts, isTablet, moderateScale, size } from '@/core/theme';
import { Picture } from '@/device/Picture';
import { CardButton } from '@/ui/CardButton';
import { AppIcon } from '@/ui/icons/AppIcon';
import { listCard } from '../cards/listCard';
import { isOpenToAll } from './isOpenToAll';
import { Participants } from './Participants';
import { ProjectFacts } from './ProjectFacts';

type BandroListItemProps = {
  item: Project;
  /** For whom the list was asked for. */
  requestingUserId: string | undefined;
};

/** A project in a list. */
export function BandroListItem({ item, requestingUserId }: BandroListItemProps) {
  const navigation = useNavigation();
  // An empty title falls back as well as a missing one. The result also labels the button, so the
  // button is never left without a name.
  const title = item.title || 'Untitled';

  // The button comes last, so it is drawn over any sibling it overlaps. It hands the whole item to
  // the details screen, together with the user the list was asked for.
  return (
    <View role="article" style={styles.card}>
      <Picture source={item.attachmentUrl || defaultProjectCover} contentFit="cover" style={styles.cover} />
      <View style={styles.texts}>
        <Text style={styles.title}>{title}</Text>
        <Text numberOfLines={3} style={styles.brief}>
          {item.shortBrief}
        </Text>
      </View>
      <View style={styles.band}>
        <Participants people={item.userList} />
        {!isOpenToAll(item) && (
          <View style={styles.institute}>
            <View style={styles.frame}>
              <AppIcon name="Institution" size={moderateScale(isTablet ? 8 : 14)} color={colors.OldPink} />
            </View>
            <Text style={styles.name}>{item.instituteName}</Text>
          </View>
        )}
      </View>
      <ProjectFacts project={item} />
      <CardButton label={title} onPress={() => navigation.navigate('BandroDetails', { item, requestingUserId })} />
    </View>
  );
}

/**
 * Padding 0 has to follow the listCard spread to override it. It lets the cover reach the card's
 * edges, while overflow clips it at the corners, and the texts and band bring their own side
 * spacing. The name's flexShrink lets a long institute name wrap inside the row.
 */
const styles = StyleSheet.create({
  card: { ...listCard, overflow: 'hidden', padding: 0 },
  cover: { height: moderateScale(140), width: '100%' },
  texts: { gap: 4, paddingHorizontal: moderateScale(14) },
  title: { color: colors.primaryBlack, fontFamily: fonts.semibold, fontSize: size.title },
  brief: { color: colors.dimGray, fontFamily: fonts.regular, fontSize: size.description },
  band: {
    borderBottomWidth: 1,
    borderColor: colors.lavenderGray,
    borderTopWidth: 1,
    gap: 8,
    marginHorizontal: moderateScale(14),
    paddingVertical: 10,
  },
  institute: { alignItems: 'center', flexDirection: 'row', gap: 8, justifyContent: 'center' },
  frame: { borderColor: colors.lightGrayishBlue, borderRadius: 4, borderWidth: 1, padding: 4 },
  name: { color: colors.primaryBlack, flexShrink: 1, fontFamily: fonts.medium, fontSize: size.description },
});
