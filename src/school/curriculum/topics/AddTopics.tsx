import { StyleSheet, Text, View } from 'react-native';
import { colors, fonts, moderateScale, size } from '@/core/theme';
import { FormDialog } from '@/ui/form/FormDialog';
import { FormError } from '@/ui/form/FormField';
import { Notice } from '@/ui/Notice';
import { Touchable } from '@/ui/Touchable';
import { Dropdown, PANEL_HEIGHT } from './Dropdown';
import { TopicRow } from './TopicRow';
import { type TopicsFormProps, useTopicsForm } from './useTopicsForm';

/** A window to choose, create and remove a subject's topics in. */
export function AddTopics(props: TopicsFormProps) {
  const { subject, onClose } = props;
  const form = useTopicsForm(props);

  return (
    <FormDialog
      visible
      title="Add Topics"
      submitLabel="Continue"
      onSubmit={form.submit}
      busy={form.busy}
      disabled={!form.ready}
      onCancel={onClose}
      cancelLabel="Close"
      onDismiss={onClose}
    >
      <View style={styles.row}>
        <Text style={styles.label}>Subject</Text>
        <Text style={styles.subject}>{subject.name}</Text>
      </View>
      <View style={styles.row}>
        <View style={styles.line} />
        <Touchable aria-expanded={form.picking} disabled={!form.canPick} hitSlop={10} onPress={form.togglePicking}>
          <Text style={styles.toggle}>+ Topic</Text>
        </Touchable>
        <View style={styles.line} />
      </View>
      {/* Leaves room for the picker's list, which lies over the topics. */}
      <View style={[styles.topics, form.picking && styles.picking]}>
        {form.picking && (
          <Dropdown
            text={form.typed}
            onChangeText={form.type}
            options={form.offered}
            onSelect={form.pick}
            onCreate={form.create}
            busy={form.busy}
          />
        )}
        {form.topics.map((topic) => (
          <TopicRow
            key={topic.value}
            name={topic.label}
            isNew={form.isNew(topic)}
            disabled={form.busy}
            onRemove={() => form.remove(topic)}
          />
        ))}
        {form.retry && <Notice text="The topics could not be loaded." onRetry={form.retry} />}
      </View>
      <FormError>{form.error}</FormError>
    </FormDialog>
  );
}

const styles = StyleSheet.create({
  row: { alignItems: 'center', flexDirection: 'row', gap: 12, width: '100%' },
  label: { color: colors.OldPink, fontFamily: fonts.medium, fontSize: size.title },
  subject: {
    borderColor: colors.OldPink,
    borderRadius: 18,
    borderWidth: 1,
    color: colors.primaryBlack,
    flexShrink: 1,
    fontFamily: fonts.regular,
    fontSize: size.title,
    paddingHorizontal: 16,
    paddingVertical: 6,
  },
  line: { backgroundColor: colors.lowGrey, flex: 1, height: 1 },
  toggle: { color: colors.OldPink, fontFamily: fonts.semibold, fontSize: size.title },
  topics: { width: '100%' },
  picking: { minHeight: PANEL_HEIGHT + moderateScale(70) },
});
