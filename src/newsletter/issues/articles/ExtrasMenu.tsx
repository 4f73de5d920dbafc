/*
 * Builds a menu from the flags of an issue, with one entry for each extra that is switched on. The
 * quiz gets the facts of the issue along with its slug, the other two screens the slug alone.
 */
import { useNavigation } from '@react-navigation/native';
import type { AccountRoutes } from '@/core/navigation/routes';
import type { MenuAction } from '@/ui/popover/PopoverMenu';
import { RowMenu } from '@/ui/popover/RowMenu';

/** Leads to what an issue has besides its articles. */
export function ExtrasMenu({ issue }: { issue: Partial<AccountRoutes['NewsLetterDetails']> }) {
  const navigation = useNavigation();
  // The defaults step in for undefined, so the screens opened here get a text for both ids.
  const { qnaDetailShow, announcementShow, birthdayWishesShow, slug = '', assemblyNewsId = '', ...facts } = issue;
  const { studentClass = [], date, qnaSubmitCount } = facts;

  const actions: MenuAction[] = [];
  if (qnaDetailShow) {
    const quiz = { slug, assemblyNewsId, studentClass, date, qnaSubmitCount };
    actions.push({ label: 'QNA', icon: 'Question-Mark-Stroke', onPress: () => navigation.navigate('Qna', quiz) });
  }
  if (announcementShow) {
    actions.push({
      label: 'Special Announcement',
      icon: 'Special-Announcement',
      onPress: () => navigation.navigate('SpecialAnnouncement', { slug }),
    });
  }
  if (birthdayWishesShow) {
    actions.push({
      label: 'Birthday Wishes',
      icon: 'Birthday-wishes',
      onPress: () => navigation.navigate('BirthdayWishes', { slug }),
    });
  }
  // Without an entry there is no menu button either, rather than one that opens onto nothing.
  if (actions.length === 0) return null;

  return <RowMenu label="More of this newsletter" actions={actions} />;
}
