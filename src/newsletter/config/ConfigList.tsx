import { StyleSheet, View } from 'react-native';
import { moderateScale } from '@/core/theme';
import { LongList } from '@/ui/LongList';
import { Notice } from '@/ui/Notice';
import { ConfigCard } from './ConfigCard';
import type { NewsletterConfig } from './records';

type ConfigListProps = {
  configs: readonly NewsletterConfig[] | undefined;
  reload: () => void;
  onEdit: (config: NewsletterConfig) => void;
  onToggle: (id: string, on: boolean) => Promise<unknown>;
};

export const ConfigList = ({ configs, reload, onEdit, onToggle }: ConfigListProps) => (
  <LongList
    data={configs}
    keyExtractor={({ id }) => id}
    renderItem={({ item }) => <ConfigCard config={item} onEdit={() => onEdit(item)} onToggle={onToggle} />}
    ItemSeparatorComponent={Gap}
    contentContainerStyle={styles.list}
    ListEmptyComponent={
      configs ? (
        <Notice text="There are no records to display" />
      ) : (
        <Notice text="The newsletters could not be loaded." onRetry={reload} />
      )
    }
  />
);

const Gap = () => <View style={styles.gap} />;

const styles = StyleSheet.create({
  list: { padding: moderateScale(14), paddingBottom: 40, paddingTop: 4 },
  gap: { height: moderateScale(14) },
});
