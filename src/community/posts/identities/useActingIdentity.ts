import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import type { PostAsIdentity } from '@/core/store/posts';

/** As whom the user reacts and comments on one post: the first account, until another is chosen for this visit. */
export function useActingIdentity(identities: PostAsIdentity[] | undefined) {
  const [chosenId, chooseIdentity] = useState<string>();

  useFocusEffect(useCallback(() => () => chooseIdentity(undefined), []));

  const actingIdentity = identities?.find(({ userId }) => userId === chosenId) ?? identities?.[0];
  return { actingIdentity, chooseIdentity };
}
