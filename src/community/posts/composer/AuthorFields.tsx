import { StyleSheet, Text, View } from 'react-native';
import type { UserDetails } from '@/core/session';
import { colors, fonts, size } from '@/core/theme';
import { ChoiceField } from '@/ui/form/ChoiceField';
import { Notice } from '@/ui/Notice';
import { placeChoice } from './authorRules';
import type { PostTargetChoice } from './usePostTarget';

type AuthorFieldsProps = { user: UserDetails | null; author: PostTargetChoice };

/** As whom and where the user posts: a list only where there is a choice. */
export function AuthorFields({ user, author }: AuthorFieldsProps) {
  const { roles, role, places, target, pick, failed, reload } = author;

  if (failed) return <Notice text="Your communities could not be loaded." onRetry={reload} />;
  if (user?.type === 'INSTITUTE' && !user.adminId) return <Fixed label="Post as" name={user.name} />;

  const choices = places.map(placeChoice);
  const chosen = target?.place && placeChoice(target.place);

  return (
    <>
      {roles.length > 1 ? (
        <ChoiceField
          label="Post as"
          placeholder="Select Item"
          choices={roles}
          selected={role ?? null}
          onSelect={({ value }) => pick({ role: roles.find((each) => each.value === value)?.value })}
        />
      ) : (
        <Fixed label="Post as" name={role?.label} />
      )}
      {choices.length > 1 ? (
        <ChoiceField
          label="Post in"
          placeholder="Select Item"
          choices={choices}
          selected={chosen ?? null}
          onSelect={({ value }) => pick({ role: author.picked.role, place: value })}
        />
      ) : (
        <Fixed label="Post in" name={chosen?.label} />
      )}
      {target?.mayPost === false && <Text style={styles.none}>{`You cannot post as ${role?.label} yet.`}</Text>}
    </>
  );
}

const Fixed = ({ label, name }: { label: string; name?: string }) => (
  <View style={styles.fixed}>
    <Text style={styles.label}>{label}</Text>
    <Text style={styles.name}>{name}</Text>
  </View>
);

const styles = StyleSheet.create({
  fixed: { flexDirection: 'row', gap: 12 },
  label: { color: colors.OldPink, fontFamily: fonts.medium, fontSize: size.title, marginLeft: 6 },
  name: { color: colors.primaryBlack, flex: 1, fontFamily: fonts.medium, fontSize: size.title },
  none: { color: colors.deleteBtn, fontFamily: fonts.regular, fontSize: size.description, marginLeft: 6 },
});
