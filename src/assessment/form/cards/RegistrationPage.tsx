import { StyleSheet, View } from 'react-native';
import { colors } from '@/core/theme';
import { SwitchRow } from '@/ui/form/SwitchRow';
import { TextField } from '@/ui/form/TextField';
import type { RegistrationFlags } from '../values';
import { BannerField } from './BannerField';
import { ClassField } from './ClassField';
import { PromotionField } from './PromotionField';
import type { RegistrationCardProps } from './RegistrationCard';

const switches: { flag: keyof RegistrationFlags; label: string }[] = [
  { flag: 'email', label: 'Email' },
  { flag: 'studentClass', label: 'Student Class' },
  { flag: 'viewResultTocandidate', label: 'View Result' },
  { flag: 'candidateAutoRemoval', label: 'Auto Removal' },
  { flag: 'promotionAllowed', label: 'Promotion' },
];

/** What the page asks for and shows on which people register. */
export const RegistrationPage = ({ value, onChange, errors, instituteId, userId }: RegistrationCardProps) => (
  <>
    <View style={styles.line} />
    {switches.map(({ flag, label }) => (
      <SwitchRow key={flag} label={label} on={value[flag]} onChange={(on) => onChange({ [flag]: on })} />
    ))}
    <BannerField
      banner={value.banner}
      userId={userId}
      onChange={(banner) => onChange({ banner })}
      error={errors.banner}
    />
    <TextField
      label="Title"
      required
      value={value.title}
      onChangeText={(title) => onChange({ title })}
      error={errors.title}
    />
    <TextField
      label="Candidate Prefix"
      required
      value={value.candidatePrefix}
      onChangeText={(candidatePrefix) => onChange({ candidatePrefix })}
      error={errors.candidatePrefix}
    />
    <ClassField
      instituteId={instituteId}
      className={value.className}
      locked={!value.studentClass}
      onChange={(className) => onChange({ className })}
    />
    <TextField
      label="Description"
      required
      multiline
      numberOfLines={5}
      value={value.description}
      onChangeText={(description) => onChange({ description })}
      error={errors.description}
    />
    {value.promotionAllowed && (
      <PromotionField promotion={value.promotion} userId={userId} onChange={(promotion) => onChange({ promotion })} />
    )}
  </>
);

const styles = StyleSheet.create({ line: { backgroundColor: colors.lowGrey, height: 1 } });
