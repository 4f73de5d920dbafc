import { useEffect } from 'react';
import { useLoad } from '@/core/api/useLoad';
import { useExpiring } from '@/ui/useExpiring';
import { getUserGstInformationData } from './api';
import { GST_LENGTH, GST_NOT_CHECKED, INVALID_GST } from './rules';

/** What the registry says of a number that is complete; null when it does not know it. */
export function useGstEntry(gstNumber: string) {
  const { data, loading, failed } = useLoad(['gst', gstNumber], () => getUserGstInformationData(gstNumber), {
    enabled: gstNumber.length >= GST_LENGTH,
  });
  const [error, setError] = useExpiring({ text: '' }, 2000);

  useEffect(() => {
    if (failed) setError({ text: GST_NOT_CHECKED });
    else if (data === null) setError({ text: INVALID_GST });
  }, [data, failed, setError]);

  return { answer: data, looking: loading, error: failed || data === null ? error.text : '' };
}
