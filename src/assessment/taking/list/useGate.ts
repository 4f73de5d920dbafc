import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { Refusal } from '@/core/api/refusal';
import type { UserDetails } from '@/core/session';
import { isConnected } from '@/device/network';
import { useTask } from '@/ui/useTask';
import { getFaceRecognitionState, getInstituteFaceRecognitionStatus, initiateAssignment } from '../api';
import { keptAttempts } from '../keptAttempts';
import { newAttempt } from '../openAttempt';
import type { Assessment } from '../records';

const FACE_KNOWN =
  'Active face detection is required for this assessment. Please log in via a desktop device to begin.';
const FACE_PENDING =
  'Your face verification is pending. This assessment requires active face detection during the attempt. Please log in via a desktop device to complete the face verification process and proceed with the assessment.';
const OFFLINE = 'The assessment has not been started, since there is no connection. Please try again.';
// The request may have arrived, and then a second one is refused.
const UNANSWERED =
  'The assessment could not be opened. Please try again. If it is then said to be attempted already, tell your teacher.';

/** Why a candidate cannot begin; nothing when all is well. */
async function obstacleFor({ assignmentSubmitStatus }: Assessment, { instituteId, userId }: UserDetails) {
  if (await getInstituteFaceRecognitionStatus(instituteId)) {
    return (await getFaceRecognitionState(userId)) ? FACE_KNOWN : FACE_PENDING;
  }
  return assignmentSubmitStatus ? 'Already attempted.' : undefined;
}

/** Opens the one attempt, and notes it on the device before anything else can go wrong. */
async function begin({ id, assignmentTime = {}, endDate }: Assessment, { instituteId, userId = '' }: UserDetails) {
  if (!(await isConnected())) throw new Refusal(OFFLINE);
  const reply = await initiateAssignment({ assignmentId: id, instituteId, userId }).catch(() => {
    throw new Refusal(UNANSWERED);
  });
  if (reply?.status !== '201 CREATED' || !reply.body) throw new Refusal('Already attempted');
  const start = { assignmentId: id, assignmentTime, assignmentSubmitId: reply.body };
  await keptAttempts.keep({ ...newAttempt(start, userId), closesAt: endDate });
  return start;
}

/** The way from a press on "Attempt" to the attempt. One step at a time, however often a button is pressed. */
export function useGate(user: UserDetails | null) {
  const navigation = useNavigation();
  const [message, setMessage] = useState<string>();
  const [chosen, setChosen] = useState<Assessment>();
  const { busy, run } = useTask(setMessage);

  return {
    busy,
    message,
    closeMessage: () => setMessage(undefined),
    /** The assessment that the candidate is asked about. */
    chosen,
    startLater: () => setChosen(undefined),
    attempt(assessment: Assessment) {
      if (!user) return;
      run(
        () => obstacleFor(assessment, user),
        (obstacle) => (obstacle ? setMessage(obstacle) : setChosen(assessment)),
      );
    },
    startNow() {
      if (!user || !chosen) return;
      setChosen(undefined);
      run(
        () => begin(chosen, user),
        (start) => navigation.navigate('StudentAttemptAssessment', start),
      );
    },
  };
}
