import { useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, Text } from 'react-native';
import { describeFailure } from '@/core/api/describeFailure';
import { colors, fonts, isTablet, moderateScale, size } from '@/core/theme';
import { ProfileHeader } from '@/ui/ProfileHeader';
import { ScreenWithPadding } from '@/ui/ScreenWithPadding';
import { LegalLink } from './LegalLink';
import { legalBack } from './legalBack';
import type { LegalBlock } from './parseLegalText';

type LegalPageProps = {
  title: string;
  /** What opened the page. */
  from?: string;
  blocks: LegalBlock[];
  /** Stands above the text. */
  children?: ReactNode;
};

export function LegalPage({ title, from, blocks, children }: LegalPageProps) {
  const navigation = useNavigation();

  const goBack = () =>
    legalBack(from).then(navigation.dispatch, (problem) =>
      console.error('Sign-in state not read:', describeFailure(problem)),
    );

  return (
    <ScreenWithPadding>
      <ProfileHeader title={title} goBack={goBack} />
      <ScrollView style={styles.page} contentContainerStyle={styles.column}>
        {children}
        {blocks.map(({ kind, runs }, index) => (
          <Text
            // biome-ignore lint/suspicious/noArrayIndexKey: the text never changes
            key={index}
            accessibilityRole={kind === 'heading' ? 'header' : undefined}
            style={[styles.block, kind !== 'body' && styles.strong, kind === 'notice' && styles.notice]}
          >
            {runs.map(({ text, link }, place) =>
              // biome-ignore lint/suspicious/noArrayIndexKey: the text never changes
              link ? <LegalLink key={place} text={text} link={link} /> : text,
            )}
          </Text>
        ))}
      </ScrollView>
    </ScreenWithPadding>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: colors.primaryWhite },
  column: { marginHorizontal: isTablet ? moderateScale(30) : 0, padding: moderateScale(10) },
  block: {
    color: colors.primaryBlack,
    fontFamily: fonts.regular,
    fontSize: size.description,
    lineHeight: size.description * 1.6,
    marginVertical: moderateScale(10),
  },
  strong: { fontFamily: fonts.semibold },
  notice: { textTransform: 'uppercase' },
});
