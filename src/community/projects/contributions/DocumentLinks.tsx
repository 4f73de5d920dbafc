import { Pressable, StyleSheet, Text, View } from 'react-native';
import type { Project } from '@/core/records/projects';
import { colors, fonts, moderateScale, size } from '@/core/theme';
import { isWebAddress, openAddress } from '@/device/openAddress';
import { AppIcon, type GlyphName } from '@/ui/icons/AppIcon';
import { linkTo } from '@/ui/linkTo';
import { showSnackbar } from '@/ui/snackbar';

const kinds: Partial<Record<string, { glyph: GlyphName; label: string }>> = {
  GOOGLE_DOCS: { glyph: 'Google-Document', label: 'Document' },
  GOOGLE_DRIVE: { glyph: 'Google-Drive', label: 'Folder' },
};

async function open(address: string) {
  if (!(await openAddress(address))) showSnackbar('The document could not be opened.', { isFailure: true });
}

/** What belongs to a project and is kept outside the app. */
export function DocumentLinks({ documents }: Pick<Project, 'documents'>) {
  const links = documents.flatMap(({ type = '', link }) => {
    const kind = kinds[type];
    // Anybody in the project may have entered the address.
    return kind && isWebAddress(link) ? [{ ...kind, link }] : [];
  });
  if (links.length === 0) return null;

  return (
    <View style={styles.row}>
      <Text style={styles.label}>See also:</Text>
      {links.map(({ glyph, label, link }) => (
        <Pressable key={link} accessibilityLabel={label} {...linkTo(link, () => open(link))} style={styles.link}>
          <AppIcon name={glyph} size={moderateScale(24)} color={colors.OldPink} />
        </Pressable>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { alignItems: 'center', flexDirection: 'row', flexWrap: 'wrap', gap: 4, justifyContent: 'center' },
  label: { color: colors.dimGray, fontFamily: fonts.regular, fontSize: size.description },
  link: { alignItems: 'center', height: 44, justifyContent: 'center', width: 44 },
});
