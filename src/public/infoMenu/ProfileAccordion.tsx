import { CommonActions, useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { LayoutAnimation, Pressable, StyleSheet, Text, View } from 'react-native';
import { auth_service } from '@/core/session';
import { colors, fonts, isTablet, moderateScale, size } from '@/core/theme';
import { openAddress } from '@/device/openAddress';
import { showAlert } from '@/ui/alert';
import { AppIcon } from '@/ui/icons/AppIcon';
import type { InfoMenuEntry, InfoMenuGroup } from './fetchProfileItems';
import { entryTarget, isHeading, isPlainHeading } from './rules';

type ProfileAccordionProps = { group: InfoMenuGroup };

/** One group of the information menu: opens in place, or is itself a link. */
export function ProfileAccordion({ group }: ProfileAccordionProps) {
  const navigation = useNavigation();
  const [open, setOpen] = useState(false);
  const isLink = group.data.length === 0;

  const toggle = () => {
    LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
    setOpen(!open);
  };

  const openLink = async () => {
    if (group.path) navigation.dispatch(CommonActions.navigate(group.path, { from: 'entryScreen' }));
    else if (group.webUrl && !(await openAddress(group.webUrl))) showAlert('', 'The page could not be opened.');
  };

  const openEntry = async (entry: InfoMenuEntry) => {
    const target = entryTarget(entry, await auth_service.isAuthenticated().catch(() => false));
    if (target) navigation.dispatch(target);
    else showAlert('', `${entry.name} Coming soon!!!`);
  };

  return (
    <View style={[styles.group, open && styles.openGroup]}>
      <Pressable
        accessibilityRole="button"
        aria-expanded={isLink ? undefined : open}
        onPress={isLink ? openLink : toggle}
        style={styles.row}
      >
        <Text style={styles.title}>{group.title}</Text>
        <AppIcon name={isLink ? 'Next' : open ? 'Up' : 'Down'} size={moderateScale(isTablet ? 8 : 14)} />
      </Pressable>
      {open &&
        group.data.map((entry) =>
          isPlainHeading(entry) ? (
            <Text key={`${entry.id} ${entry.name}`} accessibilityRole="header" style={[styles.entry, styles.heading]}>
              {entry.name}
            </Text>
          ) : (
            <Pressable key={`${entry.id} ${entry.name}`} accessibilityRole="button" onPress={() => openEntry(entry)}>
              <Text style={[styles.entry, isHeading(entry) && styles.heading]}>{entry.name}</Text>
            </Pressable>
          ),
        )}
    </View>
  );
}

const styles = StyleSheet.create({
  group: { borderBottomColor: colors.lowGrey, borderBottomWidth: 1 },
  openGroup: { paddingBottom: 10 },
  row: { alignItems: 'center', flexDirection: 'row', justifyContent: 'space-between', paddingVertical: 14 },
  title: { color: colors.primaryBlack, flex: 1, fontFamily: fonts.medium, fontSize: size.title },
  entry: {
    color: colors.dimGray,
    fontFamily: fonts.regular,
    fontSize: size.title,
    paddingLeft: moderateScale(12),
    paddingVertical: 10,
  },
  heading: {
    fontFamily: fonts.bold,
    fontSize: moderateScale(isTablet ? 10 : 16),
    textDecorationLine: 'underline',
    textTransform: 'uppercase',
  },
});
