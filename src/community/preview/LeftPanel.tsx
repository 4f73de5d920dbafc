/*
 * Draws a tab that opens a side panel with collapsible-style sections: topics, top-rated posts and
 * two project sections with filler text. The tab sets the open flag and the panel's onClose clears
 * it. The topics and post titles are constants of the module, while useSections supplies the props
 * that tie each PanelSection to its title.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { defaultProductLogo } from '@/core/constants';
import { colors, fonts, moderateScale, size } from '@/core/theme';
import { Picture } from '@/device/Picture';
import { AppIcon, type GlyphName } from '@/ui/icons/AppIcon';
import { EdgeTab } from '@/ui/panel/EdgeTab';
import { SidePanel } from '@/ui/panel/SidePanel';
import { PanelSection } from '../panel/PanelSection';
import { useSections } from '../panel/useSections';

/**
 * The first entry is both the text of a row and its React key, so labels must differ. Glyphs may
 * repeat, as Institution does for Academics and Challenges. The tuple type makes the compiler
 * check each glyph name.
 */
const topics: [label: string, glyph: GlyphName][] = [
  ['Student Spotlights', 'Admin'],
  ['Current Affairs', 'Student'],
  ['Academics', 'Institution'],
  ['Tips and Tricks', 'News'],
  ['Innovations', 'Technology'],
  ['Awards', 'Notification_Fill'],
  ['Challenges', 'Institution'],
];

/**
 * Titles serve as React keys too, so no title may appear twice. The picture and date beside them
 * are the same for every row.
 */
const posts = [
  'A garden on the roof of the school',
  'How our class reads the news',
  'Three experiments for a rainy day',
  'The choir sings in the old town hall',
  'What we learned from the chess club',
];

/**
 * The title passed to section is what sets one section apart from another, so two sections should
 * not share one. In the top-rated section onMore comes after the spread, so it wins over any
 * onMore among the spread props.
 */
export function LeftPanel() {
  // This flag and the hook below belong to LeftPanel and not to the panel's content, so what they
  // hold does not depend on whether SidePanel keeps its children mounted while closed.
  const [open, setOpen] = useState(false);
  const section = useSections();

  return (
    <>
      <EdgeTab opens label="Open the panel" onPress={() => setOpen(true)} style={styles.tab} />
      <SidePanel open={open} label="Murmo" closeLabel="Close the panel" onClose={() => setOpen(false)}>
        <ScrollView contentContainerStyle={styles.content}>
          <PanelSection {...section('Topics')}>
            {topics.map(([label, glyph]) => (
              <View key={label} style={styles.topic}>
                <AppIcon name={glyph} size={moderateScale(18)} color={colors.OldPink} />
                <Text style={styles.label}>{label}</Text>
                <AppIcon name="Next" size={moderateScale(12)} color={colors.dimGray} />
              </View>
            ))}
          </PanelSection>
          <PanelSection {...section('Top-rated Posts')} onMore={() => {}}>
            {posts.map((title) => (
              <View key={title} style={styles.post}>
                <Picture source={defaultProductLogo} style={styles.picture} />
                <View style={styles.texts}>
                  <Text numberOfLines={2} style={styles.text}>
                    {title}
                  </Text>
                  <View style={styles.date}>
                    <AppIcon name="Time" color={colors.dimGray} />
                    <Text style={styles.text}>April 15, 2014</Text>
                  </View>
                </View>
              </View>
            ))}
          </PanelSection>
          {['Featured Projects', 'Bandro Projects'].map((title) => (
            <PanelSection key={title} {...section(title)}>
              <Text style={styles.text}>Content for {title}</Text>
            </PanelSection>
          ))}
        </ScrollView>
      </SidePanel>
    </>
  );
}

/**
 * Gives the post picture its height and its width, which keeps it square at any scale.
 */
const PICTURE = moderateScale(60);

const styles = StyleSheet.create({
  tab: { height: moderateScale(100), left: 0, top: moderateScale(220), width: moderateScale(30) },
  content: { padding: moderateScale(16) },
  topic: { alignItems: 'center', flexDirection: 'row', gap: 12, minHeight: 40 },
  label: { color: colors.dimGray, flex: 1, fontFamily: fonts.medium, fontSize: size.title },
  post: { alignItems: 'center', flexDirection: 'row', gap: 10, paddingVertical: 6 },
  picture: { borderRadius: 10, height: PICTURE, width: PICTURE },
  texts: { flex: 1, gap: 4 },
  text: { color: colors.dimGray, fontFamily: fonts.regular, fontSize: size.description },
  date: { alignItems: 'center', flexDirection: 'row', gap: 5 },
});
