import { StyleSheet, Text, View } from 'react-native';
import { studentClassLevel } from '@/core/text/classes';
import { colors, fonts, moderateScale, size } from '@/core/theme';
import { Badges } from '@/ui/Badges';
import { cardLook } from '@/ui/cardLook';
import { FieldLine } from '@/ui/FieldLine';
import { ReusableSwitch } from '@/ui/form/ReusableSwitch';
import { useSwitched } from '@/ui/form/useSwitched';
import { Touchable } from '@/ui/Touchable';
import type { MagazineConfig } from './records';

type MagazineConfigCardProps = {
  config: MagazineConfig;
  onOpen: () => void;
  onActivate: (active: boolean) => Promise<unknown>;
};

export function MagazineConfigCard({ config, onOpen, onActivate }: MagazineConfigCardProps) {
  const { id, userName, studentClass, magazineConfigStatus } = config;
  const { on, change } = useSwitched(`magazine ${id}`, magazineConfigStatus === 'ACTIVE', onActivate);

  return (
    <View role="article" aria-label={userName} style={styles.card}>
      <Touchable onPress={onOpen}>
        <FieldLine label="Name: " value={userName} />
      </Touchable>
      <FieldLine label="Classes: ">
        <Badges texts={studentClass.map((name) => studentClassLevel(name, true))} />
      </FieldLine>
      <FieldLine label="Status">
        <Text style={styles.status}>{on ? 'ACTIVE' : 'INACTIVE'}</Text>
      </FieldLine>
      <FieldLine label="Active">
        <ReusableSwitch
          label="Active"
          value={on}
          onValueChange={change}
          onColor={colors.Highlight}
          offColor="#767577"
        />
      </FieldLine>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { ...cardLook, gap: moderateScale(12), padding: moderateScale(14) },
  status: {
    borderColor: colors.OldPink,
    borderRadius: 8,
    borderStyle: 'dashed',
    borderWidth: 1,
    color: colors.OldPink,
    fontFamily: fonts.medium,
    fontSize: size.description,
    paddingHorizontal: 10,
    paddingVertical: 3,
  },
});
