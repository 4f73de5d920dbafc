import { useState } from 'react';
import { nullIfRefused } from '@/core/api/refusal';
import { useLoad } from '@/core/api/useLoad';
import { readStoredSession, type StoredSession } from '@/core/session';
import { assessmentReaderId, formInstituteId, teachingFacultyId } from '@/core/session/assessmentIds';
import { getAssignmentDetails } from '../results/api';
import { getAutoRegistrationApi, getCopyDetails, getDraftDetails, getTeaching } from './api';
import type { FormTarget } from './toRequest';

/**
 * All that a form has to know before it can be filled in, so that nothing comes late and writes over what was typed.
 * What is stored may have changed since the last time: each opening of a form asks for it anew.
 */
export function useFormStart(target: FormTarget) {
  const [opening] = useState(Date.now);
  return useLoad(['assessment form', opening], () => loadStart(target));
}

export type FormStart = Awaited<ReturnType<typeof loadStart>>;

async function loadStart(target: FormTarget) {
  const session = await readStoredSession();
  const [assignments, settings, record] = await Promise.all([
    getTeaching(teachingFacultyId(session, target.facultyId)),
    getAutoRegistrationApi(formInstituteId(session)).catch(nullIfRefused),
    loadRecord(target, session),
  ]);
  return {
    session,
    assignments,
    settings,
    record,
    /** An assessment that has it keeps it, also where the school has given it up. */
    offersRegistration:
      settings?.autoRegistration === true ||
      (target.mode === 'SCHEDULE' && record?.candidateConfig?.autoRegistration === true),
  };
}

async function loadRecord({ mode, assessmentId }: FormTarget, session: StoredSession) {
  if (!assessmentId || mode === 'CREATE') return null;
  const load = { DRAFT: getDraftDetails, COPY: getCopyDetails, SCHEDULE: getAssignmentDetails }[mode];
  const record = await load(assessmentId, assessmentReaderId(session));
  if (!record) throw new Error('No such assessment');
  return record;
}
