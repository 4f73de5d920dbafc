import { useNavigation } from '@react-navigation/native';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { recordChanged } from '@/core/store/changeRecord';
import { colors, moderateScale } from '@/core/theme';
import { ListEnd } from '@/ui/ListEnd';
import { LongList } from '@/ui/LongList';
import { Notice } from '@/ui/Notice';
import { SkeletonList } from '@/ui/SkeletonList';
import { SkeletonShape } from '@/ui/SkeletonShape';
import { ApprovalDialogs } from '../approval/ApprovalDialogs';
import { useApproval } from '../approval/useApproval';
import { ProjectSummaryCard } from './ProjectSummaryCard';
import type { useProjectSummary } from './useProjectSummary';

/** The projects one by one. Those that are done are sent to a teacher for approval from here. */
export function SummaryList({ list, requestingUserId }: Omit<ReturnType<typeof useProjectSummary>, 'mayAdd'>) {
  const navigation = useNavigation();
  const approval = useApproval(({ id }, { name }) =>
    recordChanged('project', id, { projectStatus: 'COMPLETED', canMarkAsCompleted: false, assigneeName: name }),
  );

  return (
    <>
      <LongList
        data={list.items}
        keyExtractor={({ id }) => id}
        renderItem={({ item }) => (
          <ProjectSummaryCard
            project={item}
            completing={approval.project?.id === item.id}
            onOpen={() => navigation.navigate('BandroDetails', { item, requestingUserId })}
            onComplete={() => approval.start(item)}
            onWeb={() => navigation.navigate('OpenFromWeb')}
          />
        )}
        extraData={approval.project}
        onEndReached={list.loadMore}
        onEndReachedThreshold={0.5}
        ItemSeparatorComponent={Gap}
        ListFooterComponent={
          <ListEnd
            list={list}
            what="projects"
            waiting={
              list.items ? (
                <ActivityIndicator size="large" color={colors.OldPink} style={styles.spinner} />
              ) : (
                <SkeletonList card={<SkeletonShape width="100%" height={moderateScale(160)} />} />
              )
            }
            empty={<Notice text="There are no records to display" />}
          />
        }
        contentContainerStyle={styles.content}
      />
      <ApprovalDialogs {...approval} />
    </>
  );
}

const Gap = () => <View style={styles.gap} />;

const styles = StyleSheet.create({
  spinner: { padding: moderateScale(16) },
  gap: { height: moderateScale(12) },
  content: { padding: moderateScale(12) },
});
