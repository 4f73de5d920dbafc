import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { useParams } from '@/core/navigation/useParams';
import { colors, fonts, size } from '@/core/theme';
import { rememberFocus } from '@/device/focus';
import { openAddress } from '@/device/openAddress';
import { WebPage } from '@/device/WebPage';
import { Notice } from '@/ui/Notice';
import { RoundButton } from '@/ui/RoundButton';
import { shareLink } from '@/ui/shareLink';
import { ViewInBrowser } from '@/ui/ViewInBrowser';
import { MenuItem } from './MenuItem';

/** An article on its publisher's own site, without leaving the app. */
export function NewsLink() {
  const { url = '', slug = '' } = useParams('LinkView');
  const navigation = useNavigation();
  const [menuOpen, setMenuOpen] = useState(false);

  // The button that opened the menu has the focus back when it closes.
  useEffect(() => (menuOpen ? rememberFocus() : undefined), [menuOpen]);

  const choose = (action: () => void) => () => {
    setMenuOpen(false);
    action();
  };

  return (
    <View style={styles.screen}>
      <View style={styles.header}>
        <RoundButton glyph="Previous" label="Back" onPress={navigation.goBack} />
        <RoundButton
          glyph="Share_Fill"
          label="Open or share"
          expanded={menuOpen}
          onPress={() => setMenuOpen(!menuOpen)}
        />
      </View>
      <View style={styles.page}>
        {/* Before the page, so that the keyboard comes to it first. */}
        {menuOpen && (
          <>
            <Pressable accessible={false} tabIndex={-1} onPress={() => setMenuOpen(false)} style={styles.outside} />
            <View style={styles.menu}>
              {url !== '' && (
                <MenuItem glyph="Web_Stroke" label="Open in Browser" onPress={choose(() => openAddress(url))} />
              )}
              <MenuItem glyph="Share_Fill" label="Share" onPress={choose(() => shareLink(slug))} />
            </View>
          </>
        )}
        {url ? (
          <WebPage
            url={url}
            fallback={
              <View style={styles.way}>
                <Text style={styles.hint}>Some publishers show their pages only in the browser.</Text>
                <ViewInBrowser url={url} />
              </View>
            }
          />
        ) : (
          <Notice text="This article has no page of its own." />
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { backgroundColor: colors.primaryWhite, flex: 1 },
  header: { flexDirection: 'row', justifyContent: 'space-between', padding: 10 },
  page: { flex: 1 },
  way: { borderTopColor: colors.lavenderGray, borderTopWidth: 1, paddingTop: 10 },
  hint: { color: colors.dimGray, fontFamily: fonts.regular, fontSize: size.description, textAlign: 'center' },
  outside: { ...StyleSheet.absoluteFill, zIndex: 1 },
  menu: {
    backgroundColor: colors.primaryWhite,
    borderRadius: 8,
    boxShadow: '0 2px 10px #00000040',
    position: 'absolute',
    right: 12,
    top: 0,
    zIndex: 1,
  },
});
