import { StyleSheet, Text, View } from 'react-native';
import { colors, fonts, size } from '@/core/theme';
import { FieldLine } from '@/ui/FieldLine';
import { RoundAction } from '@/ui/RoundAction';

/** How somebody stands to a school that has asked them to work for it. */
export type Standing = {
  /** As "Active" or "Request Sent". */
  status?: string;
  deleted?: boolean;
};

export function StandingLine({ standing: { status, deleted } }: { standing: Standing }) {
  const shown = deleted ? 'Deleted' : status;
  return (
    <FieldLine label="Status: ">
      {shown ? (
        <View style={styles.box}>
          <Text style={styles.status}>{shown}</Text>
        </View>
      ) : undefined}
    </FieldLine>
  );
}

type StandingActionProps = { standing: Standing; name: string; onInvite: () => void; onRemove: () => void };

/** Whose invitation has come to nothing can be invited again; everybody else can be removed. */
export const StandingAction = ({
  standing: { status, deleted = false },
  name,
  onInvite,
  onRemove,
}: StandingActionProps) =>
  !deleted && (status === 'Cancelled' || status === 'Inactive') ? (
    <RoundAction glyph="Publish_Stroke" label={`Invite ${name}`} diameter={34} onPress={onInvite} />
  ) : (
    <RoundAction glyph="Delet_Stroke" label={`Remove ${name}`} diameter={34} disabled={deleted} onPress={onRemove} />
  );

const styles = StyleSheet.create({
  box: {
    borderColor: colors.OldPink,
    borderRadius: 8,
    borderStyle: 'dashed',
    borderWidth: 1,
    flexShrink: 1,
    paddingHorizontal: 10,
    paddingVertical: 3,
  },
  status: { color: colors.OldPink, fontFamily: fonts.medium, fontSize: size.description },
});
