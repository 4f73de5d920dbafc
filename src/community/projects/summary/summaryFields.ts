import type { Project } from '@/core/records/projects';
import { keyInWords, toProperCase } from '@/core/text/wording';

type Facts = [label: string, value: string][];

/** What the summary says of a project above and below its status. */
export const factsBeforeStatus = (project: Project): Facts => [
  ['Community: ', keyInWords(project.communityCategory) || '-'],
  ['Topic: ', keyInWords(project.category) || '-'],
  ['Participants: ', String(project.participantUserIds.length)],
  ['Creator: ', toProperCase(project.createdBy) || '-'],
  ['Last Updated By: ', toProperCase(project.lastUpdatedBy) || '-'],
  ['Contributions: ', String(project.totalContribution ?? 0)],
];

export const factsAfterStatus = (project: Project): Facts => [
  ['Publish Status: ', keyInWords(project.publishedStatus) || '-'],
  ['Assignee: ', project.assigneeName || '-'],
];
