import { StyleSheet, Text, View } from 'react-native';
import { convertToClass } from '@/core/text/classes';
import { paddedDate } from '@/core/text/dates';
import { capitalize } from '@/core/text/wording';
import { colors, moderateScale } from '@/core/theme';
import { CardButton } from '@/ui/CardButton';
import { cardLook } from '@/ui/cardLook';
import { HorizontalLine } from '@/ui/HorizontalLine';
import { AppIcon } from '@/ui/icons/AppIcon';
import { CardValue, cardText } from './CardValue';
import { FirstFew } from './FirstFew';
import type { NewsletterConfig } from './records';
import { SwitchItem } from './SwitchItem';

type ConfigCardProps = {
  config: NewsletterConfig;
  onEdit: () => void;
  onToggle: (id: string, on: boolean) => Promise<unknown>;
};

const yesOrNo = (is: boolean | undefined) => (is ? 'Yes' : 'No');
const CLASSES = 2;
const CATEGORIES = 5;

/** A newsletter that a school has set up. */
export function ConfigCard({ config, onEdit, onToggle }: ConfigCardProps) {
  const { id, categories, studentClass, frequency = '' } = config;
  const classes = studentClass.map(convertToClass);

  return (
    <View role="article" style={styles.card}>
      <View style={styles.row}>
        <CardValue label="Date">{paddedDate(config.createTime)}</CardValue>
        <View style={styles.classes}>
          <CardValue label="Class">
            <FirstFew count={classes.length} shown={CLASSES}>
              <Text style={cardText.value}>{classes.slice(0, CLASSES).join(', ')}</Text>
            </FirstFew>
          </CardValue>
          <AppIcon name="Edit" size={moderateScale(16)} color={colors.OldPink} />
          <CardButton label={`Edit, Class ${classes.join(', ')}`} onPress={onEdit} />
        </View>
      </View>
      <HorizontalLine />
      <CardValue label="Categories">
        <FirstFew count={categories.length} shown={CATEGORIES}>
          {categories.slice(0, CATEGORIES).map((category) => (
            <Text key={category} style={styles.chip}>
              {category}
            </Text>
          ))}
        </FirstFew>
      </CardValue>
      <HorizontalLine />
      <View style={styles.row}>
        <CardValue label="Article Count">{String(config.articleCount ?? '')}</CardValue>
        <CardValue label="Frequency">{capitalize(frequency)}</CardValue>
        <CardValue label="QNA">{yesOrNo(config.qna)}</CardValue>
      </View>
      <HorizontalLine />
      <View style={styles.row}>
        <CardValue label="Listen News">{yesOrNo(config.listenNews)}</CardValue>
        <CardValue label="Active">
          <SwitchItem
            // A list draws one card after the other in the same place.
            key={id}
            itemId={id}
            initialValue={config.startNewsLetter === true}
            disable={config.edit === false}
            onToggle={onToggle}
          />
        </CardValue>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { ...cardLook, gap: 12, padding: moderateScale(14) },
  row: { flexDirection: 'row', gap: 12, justifyContent: 'space-between' },
  classes: { alignItems: 'center', flex: 1, flexDirection: 'row', gap: 8 },
  chip: {
    ...cardText.value,
    backgroundColor: colors.lightBlue,
    borderRadius: 14,
    overflow: 'hidden',
    paddingHorizontal: 10,
    paddingVertical: 4,
  },
});
