import type { AssessmentResult } from '@/core/navigation/routes';
import type { UserDetails } from '@/core/session';
import type { Candidate } from './CandidateBand';

/** Whose result it is, as the result itself tells. */
export const candidateOf = ({ attachment, username, zentroviaId, percent }: AssessmentResult): Candidate => ({
  photo: attachment?.attachmentUrl,
  name: username,
  zentroviaId,
  percent,
});

/** For a candidate who looks at a result of their own, which may lack what the account knows. */
export const ownCandidateOf = (result: AssessmentResult, viewer: UserDetails): Candidate => ({
  photo: (viewer.attachment ?? result.attachment)?.attachmentUrl,
  name: viewer.username || result.username,
  zentroviaId: viewer.zentRoviaId || result.zentroviaId,
  percent: result.percent,
});
