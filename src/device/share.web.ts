import type { shareAddress as shareOnPhone } from './share';

export const shareAddress: typeof shareOnPhone = async (address) => {
  try {
    if (navigator.share) {
      await navigator.share({ url: address });
      return 'offered';
    }
    await navigator.clipboard.writeText(address);
    return 'copied';
  } catch (problem) {
    const closed = problem instanceof DOMException && problem.name === 'AbortError';
    return closed ? 'offered' : 'failed';
  }
};
