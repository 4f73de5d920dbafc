import { useState } from 'react';
import { useLoad } from '@/core/api/useLoad';
import { readStoredSession } from '@/core/session';
import { teachingFacultyId } from '@/core/session/assessmentIds';
import { getBankProfile } from '../api';
import { getFacultyDataByInstitudeId } from './api';

async function loadStart() {
  const session = await readStoredSession();
  const [teaching, { boardId }] = await Promise.all([
    getFacultyDataByInstitudeId(teachingFacultyId(session)),
    getBankProfile(session.user ?? {}),
  ]);
  return { ...teaching, session, boardId };
}

export type BankStart = Awaited<ReturnType<typeof loadStart>>;

/** What the author may write about, asked for anew at each opening. */
export function useBankStart() {
  const [opening] = useState(Date.now);
  return useLoad(['question bank form', opening], loadStart);
}
