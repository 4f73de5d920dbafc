import { StyleSheet, Text } from 'react-native';
import { colors, fonts, size } from '@/core/theme';
import { FormField } from '@/ui/form/FormField';
import { SwitchRow } from '@/ui/form/SwitchRow';
import { Touchable } from '@/ui/Touchable';
import type { NewsletterForm } from '../form/useNewsletterForm';
import { AnnouncementEditor } from './AnnouncementEditor';
import { AnnouncementRow } from './AnnouncementRow';
import type { Announcements } from './useAnnouncements';

type AnnouncementFieldsProps = {
  form: NewsletterForm;
  announcements: Announcements;
  /** Whose pictures they are. */
  userId: string;
  locked: boolean;
};

export const AnnouncementFields = ({ form, announcements, userId, locked }: AnnouncementFieldsProps) => (
  <>
    <SwitchRow
      label="Announcement"
      on={form.values.announcement}
      disabled={locked}
      onChange={(announcement) => form.change({ announcement })}
    />
    {form.values.announcement && (
      <FormField error={form.errors.announcements}>
        <Touchable
          aria-expanded={announcements.draft.isOpen}
          disabled={locked}
          hitSlop={10}
          onPress={announcements.toggle}
          style={styles.link}
        >
          <Text style={[styles.linkText, locked && styles.locked]}>+ Special Announcements</Text>
        </Touchable>
        {announcements.draft.isOpen ? (
          <AnnouncementEditor announcements={announcements} userId={userId} />
        ) : (
          form.values.announcements.map((announcement, place) => (
            <AnnouncementRow
              // biome-ignore lint/suspicious/noArrayIndexKey: two may read the same
              key={place}
              announcement={announcement}
              locked={locked}
              onEdit={() => announcements.open(place)}
              onRemove={() => announcements.remove(place)}
            />
          ))
        )}
      </FormField>
    )}
  </>
);

const styles = StyleSheet.create({
  link: { alignSelf: 'flex-start', paddingHorizontal: 6, paddingVertical: 6 },
  linkText: {
    color: colors.OldPink,
    fontFamily: fonts.medium,
    fontSize: size.title,
    textDecorationLine: 'underline',
  },
  locked: { color: colors.primaryGrey },
});
