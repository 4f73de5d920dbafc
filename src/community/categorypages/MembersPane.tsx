import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Session } from '@/core/session';
import { moderateScale } from '@/core/theme';
import { MessageModal } from '@/ui/MessageModal';
import { Notice } from '@/ui/Notice';
import { RoundedButton } from '@/ui/RoundedButton';
import { Waiting } from '@/ui/Waiting';
import { NothingYet } from '../cards/NothingYet';
import { SignInNotice } from '../SignInNotice';
import { AddMemberSheet } from './AddMemberSheet';
import { MemberRow } from './MemberRow';
import { useCategoryMembers } from './useCategoryMembers';

type MembersPaneProps = {
  /** Its name. */
  community: string | undefined;
  session: Session | undefined;
};

/** Who belongs to a community. */
export function MembersPane({ community = '', session }: MembersPaneProps) {
  const communityCategory = community.replaceAll(' ', '_').toUpperCase();
  const { admins, mentors, members, mayAdd, loading, failed, reload } = useCategoryMembers(communityCategory, session);
  const [adding, setAdding] = useState(false);
  const [refused, setRefused] = useState(false);
  const isEmpty = [admins, mentors, members].every(({ length }) => length === 0);

  if (isEmpty && loading) return <Waiting />;
  return (
    <View style={styles.pane}>
      {failed &&
        (session?.signedIn ? (
          <Notice text="Not everything could be loaded." onRetry={reload} />
        ) : (
          <SignInNotice what="the members" />
        ))}
      {isEmpty && !failed && <NothingYet />}
      {admins.length > 0 && <MemberRow title="Admins" members={admins} look="admin" />}
      {mentors.length > 0 && <MemberRow title="Mentors" members={mentors} look="mentor" />}
      {/* A community that nobody looks after does not show them. */}
      {admins.length > 0 && (
        <MemberRow
          title="Members"
          members={members}
          look="member"
          action={
            mayAdd && <RoundedButton label="+ Members" onPress={() => setAdding(true)} outlined style={styles.add} />
          }
        />
      )}
      {adding && (
        <AddMemberSheet
          communityCategory={communityCategory}
          members={members}
          reload={reload}
          onClose={() => setAdding(false)}
          onFailure={() => setRefused(true)}
        />
      )}
      {refused && <MessageModal visible message="Failed to add member." onClose={() => setRefused(false)} />}
    </View>
  );
}

const styles = StyleSheet.create({
  pane: { gap: moderateScale(12), paddingTop: moderateScale(12) },
  add: { flexGrow: 0 },
});
