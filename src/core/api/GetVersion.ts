import { describeFailure } from './describeFailure';
import { Apis } from './endpoints';
import { plainCall } from './plainCall';
import type { ApiEnvelope } from './replies';

type PublishedVersions = { iphone?: string; android?: string };

export const GetVersion = {
  /** The latest published version for each platform; false when the request fails. */
  async getVersion(): Promise<ApiEnvelope<PublishedVersions> | null | false> {
    try {
      const { ok, reply } = await plainCall<ApiEnvelope<PublishedVersions>>(Apis.CheckVersion, {
        credentials: 'include',
      });
      if (!ok) return false;
      return reply.error ? null : reply;
    } catch (problem) {
      console.warn('Version check failed:', describeFailure(problem));
      return false;
    }
  },
};
