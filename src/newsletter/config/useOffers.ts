import { useRegistrationClasses } from '@/assessment/form/useRegistrationClasses';
import { useLoad } from '@/core/api/useLoad';
import { checkAssemblyConfig, getAssociateEmails } from './api';
import type { FeatureSwitches } from './records';

export type Offers = ReturnType<typeof useOffers>;

const noSwitches: FeatureSwitches = {};

/** What a school can choose from for its newsletters. */
export function useOffers(instituteId = '', classesOwnerId = '') {
  const enabled = instituteId !== '';
  const classes = useRegistrationClasses(classesOwnerId, { enabled });
  const emails = useLoad(['associated emails', instituteId], () => getAssociateEmails(instituteId), { enabled });
  const switches = useLoad(['newsletter switches', instituteId], () => checkAssemblyConfig(instituteId), { enabled });

  return {
    instituteId,
    classes,
    emails,
    switches: switches.data ?? noSwitches,
    /** Starting or stopping a newsletter may change them. */
    reload() {
      switches.reload();
      classes.reload();
    },
  };
}
