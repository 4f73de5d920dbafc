import { StyleSheet, Text, View } from 'react-native';
import type { UserDetails } from '@/core/session';
import { colors, fonts, size } from '@/core/theme';
import { type Choice, ChoiceField } from '@/ui/form/ChoiceField';
import { Notice } from '@/ui/Notice';
import { placeChoice } from './authorRules';
import type { PostTargetChoice } from './usePostTarget';

type AuthorFieldsProps = { user: UserDetails | null; author: PostTargetChoice };

/** As whom and where the user posts: a list only where there is a choice. */
export function AuthorFields({ user, author }: AuthorFieldsProps) {
  const { roles, role, places, target, picked, pick, failed, reload } = author;

  if (failed) return <Notice text="Your communities could not be loaded." onRetry={reload} />;
  if (user?.type === 'INSTITUTE' && !user.adminId) return <Fixed label="Post as" name={user.name} />;

  return (
    <>
      <Select
        label="Post as"
        choices={roles}
        chosen={role}
        onSelect={(value) => pick({ role: roles.find((each) => each.value === value)?.value })}
      />
      <Select
        label="Post in"
        choices={places.map(placeChoice)}
        chosen={target?.place && placeChoice(target.place)}
        onSelect={(place) => pick({ role: picked.role, place })}
      />
      {target?.mayPost === false && <Text style={styles.none}>{`You cannot post as ${role?.label} yet.`}</Text>}
    </>
  );
}

type SelectProps = {
  label: string;
  choices: Choice[];
  chosen: Choice | undefined;
  onSelect: (value: string) => void;
};

const Select = ({ label, choices, chosen, onSelect }: SelectProps) =>
  choices.length > 1 ? (
    <ChoiceField
      label={label}
      placeholder="Select Item"
      choices={choices}
      selected={chosen ?? null}
      onSelect={({ value }) => onSelect(value)}
    />
  ) : (
    <Fixed label={label} name={chosen?.label} />
  );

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
