import { communityMemberDefaultInstituteId } from '@/core/constants';
import type { Project } from '@/core/records/projects';

/** A project of the open community belongs to no school, and so to no class. */
export const isOpenToAll = ({ instituteId }: Project) => instituteId === communityMemberDefaultInstituteId;
