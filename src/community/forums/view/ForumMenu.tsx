import { useNavigation } from '@react-navigation/native';
import { StyleSheet } from 'react-native';
import type { Forum } from '@/core/records/forums';
import { removeRecord } from '@/core/store/changeRecord';
import { colors, isTablet, moderateScale } from '@/core/theme';
import { ConfirmationModal } from '@/ui/ConfirmationModal';
import { AppIcon } from '@/ui/icons/AppIcon';
import { MessageModal } from '@/ui/MessageModal';
import type { MenuAction } from '@/ui/popover/PopoverMenu';
import { Touchable } from '@/ui/Touchable';
import { useDialog } from '@/ui/useDialog';
import { useTask } from '@/ui/useTask';
import { ReportDialog } from '../../posts/actions/ReportDialog';
import type { ReportAnswer } from '../../posts/actions/useReport';
import { deleteForum } from '../api';
import { ActionSheet } from './ActionSheet';

type ForumMenuProps = {
  forum: Forum;
  /** Somebody who has not signed in can report nothing. */
  guest: boolean;
  /** The account that reports. */
  reporterId: string | undefined;
};

/** What may be done with a forum; no button where that is nothing. */
export function ForumMenu({ forum, guest, reporterId }: ForumMenuProps) {
  const navigation = useNavigation();
  const [dialog, open] = useDialog<'actions' | 'delete' | 'report' | ReportAnswer>();
  const { run } = useTask();
  const close = () => open();

  const edit = () => {
    close();
    // Forums are written in the web app.
    navigation.navigate('OpenFromWeb');
  };
  const remove = () => {
    close();
    run(async () => {
      await deleteForum(forum.id);
      removeRecord('forum', forum.id);
    }, navigation.goBack);
  };

  const entries: (MenuAction | false | undefined)[] = [
    forum.canEdit && { label: 'Edit', icon: 'Edit', onPress: edit },
    forum.canDelete && { label: 'Delete', icon: 'Delet_Stroke', onPress: () => open('delete') },
    !guest && forum.canReport && { label: 'Report', icon: 'Report', onPress: () => open('report') },
  ];
  const actions = entries.filter((entry) => entry !== undefined && entry !== false);
  if (actions.length === 0) return null;

  return (
    <>
      <Touchable accessibilityLabel="Forum menu" onPress={() => open('actions')} style={styles.menu}>
        <AppIcon name="Ellipsis-Vertical" size={moderateScale(isTablet ? 12 : 18)} color={colors.OldPink} />
      </Touchable>
      <ActionSheet visible={dialog === 'actions'} actions={actions} onClose={close} />
      <ConfirmationModal
        visible={dialog === 'delete'}
        message="Are you sure you want to delete?"
        noText="No"
        onCancel={close}
        yesText="Yes"
        onConfirm={remove}
      />
      <ReportDialog
        visible={dialog === 'report'}
        entity={{ entityId: forum.id, entityType: 'FORUM' }}
        reporterId={reporterId}
        onAnswered={open}
        onClose={close}
      />
      {typeof dialog === 'object' && <MessageModal visible {...dialog} onClose={close} />}
    </>
  );
}

const styles = StyleSheet.create({
  menu: { alignItems: 'center', height: 44, justifyContent: 'center', width: 32 },
});
