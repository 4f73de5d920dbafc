import { StyleSheet, Text, View } from 'react-native';
import type { Project } from '@/core/records/projects';
import { formatStringRegex } from '@/core/text/wording';
import { colors, fonts, moderateScale, size } from '@/core/theme';
import { cardLook } from '@/ui/cardLook';
import { ScrollRow } from '@/ui/ScrollRow';
import { isOpenToAll } from '../isOpenToAll';
import { ParticipantCard } from './ParticipantCard';
import { ProjectActions } from './ProjectActions';
import { SectionTitle } from './SectionTitle';

type PerticipentSectionProps = {
  project: Project;
  /** A visitor only looks. */
  guest: boolean;
  /** The project has become another one. */
  onChanged: () => void;
};

/** In which community a project is, what may be done with it, what it is about in short, and who takes part. */
export const PerticipentSection = ({ project, guest, onChanged }: PerticipentSectionProps) => (
  <View style={styles.card}>
    <View style={styles.badge}>
      <Text numberOfLines={2} style={styles.community}>
        Community: {formatStringRegex(project.communityCategory)}
      </Text>
    </View>
    <ProjectActions project={project} guest={guest} onChanged={onChanged} />
    <Text style={styles.brief}>{project.shortBrief}</Text>
    <SectionTitle title="Participants" />
    <ScrollRow contentContainerStyle={styles.people}>
      {project.userList.map((participant, place) => (
        <ParticipantCard
          // biome-ignore lint/suspicious/noArrayIndexKey: Two may have the same name.
          key={place}
          participant={participant}
          hideClass={isOpenToAll(project)}
        />
      ))}
    </ScrollRow>
  </View>
);

const BADGE = moderateScale(32);

const styles = StyleSheet.create({
  card: {
    ...cardLook,
    gap: moderateScale(14),
    marginTop: BADGE / 2,
    padding: moderateScale(14),
    paddingTop: 0,
  },
  // Lies over the upper edge.
  badge: {
    alignSelf: 'center',
    backgroundColor: colors.OldPink,
    borderRadius: BADGE / 2,
    marginTop: -BADGE / 2,
    minHeight: BADGE,
    paddingHorizontal: moderateScale(16),
    paddingVertical: moderateScale(7),
  },
  community: {
    color: colors.primaryWhite,
    fontFamily: fonts.medium,
    fontSize: size.description,
    textAlign: 'center',
  },
  brief: { color: colors.dimGray, fontFamily: fonts.regular, fontSize: size.description },
  people: { gap: moderateScale(8) },
});
