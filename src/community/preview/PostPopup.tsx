/*
 * Draws a box inviting a post and, once it is pressed, a sheet with the form for creating one. The
 * open flag decides whether the sheet shows, and two further states hold the choices made in it.
 * Labelled draws the glyph and text pairs, both beside the box and in the form's row of
 * attachments.
 */
import { useState } from 'react';
import { Pressable, StyleSheet, Text, TextInput, View } from 'react-native';
import { colors, fonts, moderateScale, size } from '@/core/theme';
import { CustomBottomSheet } from '@/ui/CustomBottomSheet';
import { cardLook } from '@/ui/cardLook';
import { type Choice, ChoiceField } from '@/ui/form/ChoiceField';
import { AppIcon, type GlyphName } from '@/ui/icons/AppIcon';
import { Logo } from '@/ui/Logo';
import { Touchable } from '@/ui/Touchable';

/**
 * Uses each label as its value too, so choices('Item A') gives one choice whose label and value
 * are both "Item A". Labels within one list should therefore differ.
 */
const choices = (...labels: string[]) => labels.map((label): Choice => ({ label, value: label }));
/**
 * Built once for the module, so every render passes the same Choice objects and a selected one
 * stays identical to its entry in the list.
 */
const options = choices('Option 1', 'Option 2', 'Option 3');
const items = choices('Item A', 'Item B', 'Item C');

/**
 * Pairs the text shown with the glyph's name, since the two can differ: Video uses the
 * Entertainment glyph. The label is also the React key.
 */
const attachments: [label: string, glyph: GlyphName][] = [
  ['Image', 'Image'],
  ['Video', 'Entertainment'],
  ['PDF', 'PDF'],
];

/**
 * The sheet is closed from two places, the cross in its content and its own onClose, and both do
 * no more than clear the open flag.
 */
export function PostPopup() {
  const [open, setOpen] = useState(false);
  // Null means nothing is chosen yet. This state and the next live outside the sheet, so closing
  // and reopening it keeps both choices as long as PostPopup stays mounted.
  const [option, setOption] = useState<Choice | null>(null);
  const [item, setItem] = useState<Choice | null>(null);

  // The cross is small, so hitSlop lets it take presses up to 12 beyond each edge: a glyph of 16,
  // before scaling, answers over 40.
  return (
    <View style={styles.card}>
      <Logo small style={styles.logo} />
      <Touchable onPress={() => setOpen(true)} style={styles.box}>
        <Text style={styles.text}>Post something new!</Text>
      </Touchable>
      <Labelled glyph="News" label="Article" />
      <CustomBottomSheet visible={open} title="Create Post" onClose={() => setOpen(false)}>
        <View style={styles.content}>
          <View style={styles.row}>
            <Pressable
              accessibilityRole="button"
              accessibilityLabel="Close"
              hitSlop={12}
              onPress={() => setOpen(false)}
            >
              <AppIcon name="Close_Bold" size={moderateScale(16)} />
            </Pressable>
            <Text style={styles.title}>Create Post</Text>
            <Text style={styles.submit}>Submit</Text>
          </View>
          <View style={styles.row}>
            <View style={styles.choice}>
              <ChoiceField
                label="Post as"
                choices={options}
                selected={option}
                onSelect={setOption}
                placeholder="Select Option"
              />
            </View>
            <Text style={styles.text}>Post on Zentrovia</Text>
          </View>
          <TextInput
            multiline
            accessibilityLabel="Post"
            placeholder="What's on your mind?"
            placeholderTextColor={colors.dimGray}
            style={styles.input}
          />
          <View style={styles.row}>
            {attachments.map(([label, glyph]) => (
              <Labelled key={label} glyph={glyph} label={label} />
            ))}
          </View>
          <ChoiceField
            label="Select Subcategory:"
            choices={items}
            selected={item}
            onSelect={setItem}
            placeholder="Select Item"
          />
        </View>
      </CustomBottomSheet>
    </View>
  );
}

/**
 * Display only: it has no press handler, so a caller that wants a press has to wrap it.
 */
const Labelled = ({ glyph, label }: { glyph: GlyphName; label: string }) => (
  <View style={styles.labelled}>
    <AppIcon name={glyph} size={moderateScale(18)} color={colors.OldPink} />
    <Text style={styles.text}>{label}</Text>
  </View>
);

/**
 * In the card, flex 1 gives the box the width that the logo and the Article label leave. In the
 * input, textAlignVertical starts the text at the top on Android, where a tall multiline field
 * would otherwise centre it.
 */
const styles = StyleSheet.create({
  card: { ...cardLook, alignItems: 'center', flexDirection: 'row', gap: 10, margin: 10, padding: 12 },
  logo: { height: moderateScale(36), width: moderateScale(36) },
  box: { borderColor: colors.borderColor, borderRadius: 20, borderWidth: 1, flex: 1, padding: 10 },
  text: { color: colors.dimGray, fontFamily: fonts.regular, fontSize: size.description },
  content: { gap: 16 },
  row: { alignItems: 'center', flexDirection: 'row', gap: 12, justifyContent: 'space-between' },
  title: { color: colors.primaryBlack, fontFamily: fonts.semibold, fontSize: size.header },
  submit: { color: colors.OldPink, fontFamily: fonts.semibold, fontSize: size.title },
  choice: { flex: 1 },
  input: {
    borderColor: colors.borderColor,
    borderRadius: 10,
    borderWidth: 1,
    color: colors.primaryBlack,
    fontFamily: fonts.regular,
    fontSize: size.title,
    minHeight: 100,
    padding: 12,
    textAlignVertical: 'top',
  },
  labelled: { alignItems: 'center', flexDirection: 'row', gap: 6 },
});
