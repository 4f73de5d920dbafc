/*
 * Draws a donut chart beside a legend and links the two through one piece of state, the name of
 * the pressed category. Chart and legend rows both write that name, and the chart gets it back as
 * `highlighted`. The same name selects the row whose label appears over the chart, so the category
 * names have to stay unique; they also serve as the React keys.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import { colors, fonts, moderateScale, size } from '@/core/theme';
import { appWindow } from '@/device/window';
import { ProfileHeader } from '@/ui/ProfileHeader';
import { ScreenWithPadding } from '@/ui/ScreenWithPadding';
import { DonutChart } from './DonutChart';

/** In per cent. */
const shares = [
  { category: 'Entertainment', share: 24.4, color: '#4A90E2' },
  { category: 'Business', share: 19.6, color: '#A5D6A7' },
  { category: 'Logistics', share: 20.8, color: '#FFD700' },
  { category: 'Environment', share: 10, color: '#81C784' },
  { category: 'Education', share: 6, color: '#FFAB91' },
  { category: 'Technology', share: 3.6, color: '#FFC107' },
  { category: 'Health', share: 3.6, color: '#FFCCBC' },
  { category: 'Sports', share: 7.2, color: '#8E44AD' },
  { category: 'Politics', share: 4, color: '#3498DB' },
  { category: 'Travel', share: 0.4, color: '#2ECC71' },
  { category: 'Research', share: 0.4, color: '#F1C40F' },
];

/**
 * Tooltip and legend share this, so their wording agrees: the Environment row gives "Environment
 * (10%)". The parameter type is taken from the array and follows its fields.
 */
const nameOf = ({ category, share }: (typeof shares)[number]) => `${category} (${share}%)`;

/** What a chart of questions by category looks like, with sample values. */
export function AnalyticsQB() {
  // Needs a surrounding navigator, because the hook throws without one.
  const navigation = useNavigation();
  // Undefined while nothing is pressed, which is also the initial state.
  const [pressed, setPressed] = useState<string>();
  // Looked up on each render instead of being stored, so it can't disagree with `pressed`. No
  // match gives undefined, and the tooltip is then left out.
  const highlighted = shares.find(({ category }) => category === pressed);
  // Runs when a legend press ends, so a row's highlight lasts only as long as the touch.
  const clear = () => setPressed(undefined);

  return (
    <ScreenWithPadding>
      <ProfileHeader title="Question Analytics" goBack={navigation.goBack} />
      <ScrollView contentContainerStyle={styles.content}>
        <View style={styles.chart}>
          <DonutChart data={shares} size={CHART} highlighted={pressed} onHighlight={setPressed} />
          {highlighted && (
            <View style={styles.tooltip}>
              <Text style={styles.tooltipText}>{nameOf(highlighted)}</Text>
            </View>
          )}
        </View>
        <View style={styles.legend}>
          {shares.map((row) => (
            <Pressable
              key={row.category}
              accessibilityRole="button"
              onPressIn={() => setPressed(row.category)}
              onPressOut={clear}
              style={styles.row}
            >
              <View style={[styles.square, { backgroundColor: row.color }]} />
              <Text style={styles.name}>{nameOf(row)}</Text>
            </Pressable>
          ))}
        </View>
      </ScrollView>
    </ScreenWithPadding>
  );
}

/**
 * At most 200, otherwise half the window: a width of 360 gives 180, and from 400 on it stays 200.
 * Computed once at load, so a later change of the window's width does not alter it. The component
 * may use it above its declaration because it reads it only when rendering.
 */
const CHART = Math.min(200, appWindow.width / 2);

/**
 * The tooltip is absolute, so showing it doesn't move the chart; with no offsets set, the centring
 * of `chart` places it in the middle. `pointerEvents: 'none'` lets touches through to the chart
 * beneath. The chart takes half the row and `flex: 1` gives the legend the rest, where long names
 * wrap.
 */
const styles = StyleSheet.create({
  content: { alignItems: 'center', flexDirection: 'row', gap: 8, paddingVertical: moderateScale(16) },
  chart: { alignItems: 'center', justifyContent: 'center', width: '50%' },
  tooltip: {
    backgroundColor: colors.darkBlue,
    borderRadius: 6,
    paddingHorizontal: 8,
    paddingVertical: 4,
    pointerEvents: 'none',
    position: 'absolute',
  },
  tooltipText: { color: colors.primaryWhite, fontFamily: fonts.medium, fontSize: size.smallText },
  legend: { flex: 1 },
  row: { alignItems: 'center', flexDirection: 'row', gap: 8, minHeight: 36 },
  square: { height: 12, width: 12 },
  name: { color: colors.primaryBlack, flex: 1, fontFamily: fonts.regular, fontSize: size.description },
});
