import { ask, askForAny } from '@/core/api/ask';
import { listIn, readList, readPlainList, readTexts } from '@/core/api/contents';
import { Apis } from '@/core/api/endpoints';

/** Who looks after the posts of some classes before others read them. */
export type CommitteeMember = {
  /** Of the membership, not of the person. */
  id: string;
  userId: string;
  instituteId: string;
  username: string;
  profileImageurl?: string;
  studentClass: string[];
  userType?: string;
  status?: 'ENABLE' | 'DISABLE';
  /** Still listed, but never to be changed again. */
  deleted?: boolean;
};

/** From when to when somebody had which classes. */
export type CommitteePeriod = {
  id: string;
  startTime?: string | number;
  endTime?: string | number;
  studentClass: string[];
};

/** Somebody of the institute. */
export type InstituteUser = { userId: string; username: string; type?: string };

/** Whatever has classes, with a list of them in any case. */
const withClasses = <Item extends { studentClass: string[] }>(item: Item): Item => ({
  ...item,
  studentClass: readTexts(listIn(item.studentClass)),
});

export const getCommitteeList = askForAny(
  (instituteId: string | undefined) => ({ url: Apis.GetCommitteeList(instituteId), credentials: true }),
  (contents) =>
    readList<CommitteeMember>(contents, ({ id }) => id, ['studentClass']).map((member) => ({
      ...withClasses(member),
      username: member.username ?? '',
    })),
);

export const getCommitteeHistory = askForAny(
  (member: { instituteId: string | undefined; userId: string | undefined }) => ({
    url: Apis.GetCommitteeHistory(member),
    credentials: true,
  }),
  (contents) => readList<CommitteePeriod>(contents, ({ id }) => id, ['studentClass']).map(withClasses),
);

export const getUserList = askForAny(
  (users: { instituteId: string | undefined; userType: string | undefined }) => ({
    url: Apis.GetUserList(users),
    credentials: true,
  }),
  (contents) => readPlainList<InstituteUser>(contents, ({ userId, username }) => userId && username),
);

type Membership = { userId: string; instituteId: string | undefined; studentClass: readonly string[] };

export const addCommittee = ask((membership: Membership) => ({
  method: 'POST',
  url: Apis.AddCommittee,
  success: '201 CREATED',
  body: { ...membership, type: 'POST' },
  credentials: true,
}));

export const updateCommittee = ask((membership: Membership & { id: string }) => ({
  method: 'POST',
  url: Apis.UpdateCommittee,
  success: '202 ACCEPTED',
  body: { ...membership, type: 'POST' },
  credentials: true,
}));

export const updateMemberStatus = ask((member: { id: string; status: 'ENABLE' | 'DISABLE' }) => ({
  method: 'POST',
  url: Apis.UpdateMemberStatus,
  success: '202 ACCEPTED',
  body: member,
  credentials: true,
}));
