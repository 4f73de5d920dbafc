import { StyleSheet, Text, View } from 'react-native';
import { colors, fonts, size } from '@/core/theme';
import { FormError, FormField, fieldBox, fieldText, lockedBox } from '@/ui/form/FormField';
import { OverlayLoader } from '@/ui/OverlayLoader';
import { RoundedButton } from '@/ui/RoundedButton';
import { tapDay } from '@/ui/range/dayRange';
import { RangeCalendar } from '@/ui/range/RangeCalendar';
import { Touchable } from '@/ui/Touchable';
import type { NewsletterConfig } from '../records';
import { ArticlesDialog } from './ArticlesDialog';
import { useArticles } from './useArticles';
import type { NewsletterForm } from './useNewsletterForm';

type CustomFieldsProps = { form: NewsletterForm; config: NewsletterConfig | null; locked: boolean };

/** There is no news from before. */
const FIRST_DAY = '2017-07-03';

/** The days that a custom newsletter's news are from, and the articles chosen of them. */
export function CustomFields({ form, config, locked }: CustomFieldsProps) {
  const { values, errors, change } = form;
  const articles = useArticles(form, config);
  const count = values.articleIds.length;

  return (
    <>
      <FormField>
        <View style={styles.heading}>
          <Text style={styles.label}>Selected Article Count</Text>
          {count > 0 && (
            <Touchable accessibilityRole="link" hitSlop={10} onPress={articles.open}>
              <Text style={styles.link}>View Articles</Text>
            </Touchable>
          )}
        </View>
        <View style={styles.count}>
          <Text style={styles.figure}>{count}</Text>
        </View>
      </FormField>
      <FormField label="Set News Date Range">
        <RangeCalendar
          picked={values.range}
          earliest={FIRST_DAY}
          firstWeekday={1}
          locked={locked}
          onTap={(day) => change({ range: tapDay(values.range, day) })}
        />
      </FormField>
      <FormField error={errors.articleIds}>
        <RoundedButton label="Submit" onPress={articles.ask} disabled={locked} outlined />
        <FormError>{articles.problem}</FormError>
      </FormField>
      <OverlayLoader visible={articles.asking} />
      <ArticlesDialog
        visible={articles.isOpen}
        articles={articles}
        articleCount={values.articleCount}
        chosen={values.articleIds}
        locked={locked}
        onChange={(articleIds) => change({ articleIds })}
      />
    </>
  );
}

const styles = StyleSheet.create({
  heading: { alignItems: 'center', flexDirection: 'row', justifyContent: 'space-between', paddingHorizontal: 6 },
  label: { color: colors.OldPink, fontFamily: fonts.medium, fontSize: size.title },
  link: {
    color: colors.OldPink,
    fontFamily: fonts.medium,
    fontSize: size.description,
    textDecorationLine: 'underline',
  },
  count: { ...fieldBox, ...lockedBox, justifyContent: 'center', paddingHorizontal: 16 },
  figure: { ...fieldText, color: colors.primaryGrey },
});
