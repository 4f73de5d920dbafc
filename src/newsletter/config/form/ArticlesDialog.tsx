import { StyleSheet, Text } from 'react-native';
import { colors, fonts, isTablet, size } from '@/core/theme';
import { toggled } from '@/core/toggled';
import { DialogCard } from '@/ui/DialogCard';
import { CheckboxListItem } from '@/ui/form/CheckboxListItem';
import { FormError } from '@/ui/form/FormField';
import { Notice } from '@/ui/Notice';
import { Overlay } from '@/ui/Overlay';
import { RoundedButton } from '@/ui/RoundedButton';
import { useExpiring } from '@/ui/useExpiring';
import { Waiting } from '@/ui/Waiting';
import type { useArticles } from './useArticles';

type ArticlesDialogProps = {
  visible: boolean;
  articles: ReturnType<typeof useArticles>;
  /** How many have to be chosen, as it was typed. */
  articleCount: string;
  chosen: readonly string[];
  locked: boolean;
  onChange: (chosen: string[]) => void;
};

const MESSAGE_TIME = 2000;

/** Lets the school choose as many articles as the newsletter has. */
export function ArticlesDialog({ visible, articles, articleCount, chosen, locked, onChange }: ArticlesDialogProps) {
  const { list, failed, reload, close } = articles;
  const [message, setMessage] = useExpiring('', MESSAGE_TIME);

  const add = () =>
    chosen.length === Number.parseInt(articleCount, 10)
      ? close()
      : setMessage(
          `The number of articles selected doesn’t match the required count. Please select ${articleCount} articles to continue.`,
        );
  const toggle = (id: string) => onChange(toggled(chosen, id));

  return (
    <Overlay visible={visible} label="Select Articles" onDismiss={add} animation="slide">
      <DialogCard
        style={styles.card}
        buttons={
          <>
            <RoundedButton label="Add" onPress={add} style={styles.button} />
            <RoundedButton label="Cancel" onPress={close} outlined style={styles.button} />
          </>
        }
      >
        <Text accessibilityRole="header" style={styles.title}>
          Select Articles
        </Text>
        {list?.map(({ _id, header }) => (
          <CheckboxListItem
            key={_id}
            title={header}
            isChecked={chosen.includes(_id)}
            disabled={locked}
            onToggle={() => toggle(_id)}
          />
        ))}
        {!list && (failed ? <Notice text="The articles could not be loaded." onRetry={reload} /> : <Waiting />)}
        <FormError>{message}</FormError>
      </DialogCard>
    </Overlay>
  );
}

const styles = StyleSheet.create({
  card: { maxHeight: '90%', width: isTablet ? '50%' : '85%' },
  title: { color: colors.OldPink, fontFamily: fonts.semibold, fontSize: size.header },
  button: { flexBasis: 0 },
});
