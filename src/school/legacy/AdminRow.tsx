import { StyleSheet, View } from 'react-native';
import type { AdminEntry } from '@/core/records/profiles';
import { PersonRow } from '@/ui/PersonRow';
import { RoundAction } from '@/ui/RoundAction';

type AdminRowProps = { admin: AdminEntry; name: string; onInvite: () => void; onRemove: () => void };

/** Who may be an administrator can be removed, everybody else is asked again. */
const removable = ['Active', 'Request Sent', 'Request Denied'];

export const AdminRow = ({ admin: { status = '', instituteAttachment }, name, onInvite, onRemove }: AdminRowProps) => (
  <View role="article" aria-label={name} style={styles.row}>
    <View style={styles.person}>
      <PersonRow photo={instituteAttachment?.attachmentUrl} name={name} type={status} />
    </View>
    {removable.includes(status) ? (
      <RoundAction glyph="Delet_Stroke" label={`Remove ${name}`} diameter={34} onPress={onRemove} />
    ) : (
      <RoundAction glyph="Publish_Stroke" label={`Invite ${name}`} diameter={34} onPress={onInvite} />
    )}
  </View>
);

const styles = StyleSheet.create({
  row: { alignItems: 'center', flexDirection: 'row' },
  person: { flex: 1 },
});
