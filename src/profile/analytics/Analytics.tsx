import { useNavigation } from '@react-navigation/native';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { colors, fonts, moderateScale, size } from '@/core/theme';
import { cardLook } from '@/ui/cardLook';
import { HorizontalLine } from '@/ui/HorizontalLine';
import { ProfileHeader } from '@/ui/ProfileHeader';
import { ScreenWithPadding } from '@/ui/ScreenWithPadding';
import { ChartSection } from './ChartSection';
import { MultiColorBarGraph } from './MultiColorBarGraph';
import { PieChart } from './PieChart';

const shares = [
  { label: 'A', value: 10 },
  { label: 'B', value: 20 },
  { label: 'C', value: 30 },
  { label: 'D', value: 15 },
];

const categories = [
  { label: 'Education', value: 100 },
  { label: 'Sports', value: 80 },
  { label: 'Politics', value: 20 },
  { label: 'Business', value: 20 },
  { label: 'Health', value: 20 },
  { label: 'Recearch', value: 20 },
];

/** What charts of the news consumption look like, with sample values. */
export function Analytics() {
  const navigation = useNavigation();

  return (
    <ScreenWithPadding>
      <ProfileHeader title="Analytics" goBack={navigation.goBack} menu />
      <ScrollView style={styles.body} contentContainerStyle={styles.content}>
        <ChartSection title="Top News Consumption">
          {['by Category', 'by Class'].map((title) => (
            <View key={title} style={styles.card}>
              <Text style={styles.cardTitle}>{title}</Text>
              <PieChart data={shares} width={200} height={200} />
            </View>
          ))}
        </ChartSection>
        <HorizontalLine />
        <ChartSection title="Class Wise Consumption" choice="Class 01">
          <MultiColorBarGraph data={categories} width={350} height={200} xLabel="Categories" yLabel="Candidates" />
        </ChartSection>
        <HorizontalLine />
        <ChartSection title="Category Consumption" choice="Last 7 Days" />
      </ScrollView>
    </ScreenWithPadding>
  );
}

const styles = StyleSheet.create({
  body: { backgroundColor: colors.primaryWhite },
  content: { gap: moderateScale(16), paddingVertical: moderateScale(16) },
  card: { ...cardLook, alignItems: 'center', gap: moderateScale(10), padding: moderateScale(16), width: '85%' },
  cardTitle: { color: colors.primaryBlack, fontFamily: fonts.medium, fontSize: size.title },
});
