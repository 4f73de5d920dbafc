import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors, fonts, moderateScale, size } from '@/core/theme';
import { toggled } from '@/core/toggled';
import { DialogCard } from '@/ui/DialogCard';
import { DialogText } from '@/ui/DialogText';
import { CheckboxListItem } from '@/ui/form/CheckboxListItem';
import { Overlay } from '@/ui/Overlay';
import { RoundedButton } from '@/ui/RoundedButton';
import type { Topic } from '../values';

type TopicsModalProps = {
  isVisible: boolean;
  /** All that can be chosen. */
  topics: readonly Topic[];
  /** Ticked at first. */
  chosen: readonly Topic[];
  onConfirm: (topics: Topic[]) => void;
  onClose: () => void;
};

/** Chooses the topics of an assessment. While it stays mounted, it keeps its ticks, also those that were not added. */
export function TopicsModal({ isVisible, topics, chosen, onConfirm, onClose }: TopicsModalProps) {
  const [ticked, setTicked] = useState(() => chosen.map(({ id }) => id));
  const toggle = (id: string) => setTicked(toggled(ticked, id));
  const add = () => {
    onConfirm(ticked.flatMap((id) => topics.find((topic) => topic.id === id) ?? []));
    onClose();
  };

  return (
    <Overlay visible={isVisible} label="Select Topics">
      <DialogCard
        style={styles.card}
        buttons={
          <>
            <RoundedButton label="Add" onPress={add} style={styles.half} />
            <RoundedButton label="Cancel" outlined onPress={onClose} style={styles.half} />
          </>
        }
      >
        <DialogText style={styles.title}>Select Topics</DialogText>
        {topics.length === 0 && <DialogText>No options</DialogText>}
        <View style={styles.list}>
          {topics.map(({ id, name }) => (
            <CheckboxListItem key={id} title={name} isChecked={ticked.includes(id)} onToggle={() => toggle(id)} />
          ))}
        </View>
      </DialogCard>
    </Overlay>
  );
}

const styles = StyleSheet.create({
  card: { maxHeight: '70%', width: '90%' },
  title: { color: colors.OldPink, fontFamily: fonts.semibold, fontSize: size.header },
  list: { gap: moderateScale(4), width: '100%' },
  half: { flexBasis: 0 },
});
