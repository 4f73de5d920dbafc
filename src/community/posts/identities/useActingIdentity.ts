import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import type { PostAsIdentity } from '@/core/records/posts';

/**
 * As whom the user reacts and comments: the first account, until another is chosen.
 * `lasting`: the choice outlives a look at another screen.
 */
export function useActingIdentity(identities: PostAsIdentity[] | undefined, lasting = false) {
  const [chosenId, chooseIdentity] = useState<string>();

  useFocusEffect(
    useCallback(
      () => () => {
        if (!lasting) chooseIdentity(undefined);
      },
      [lasting],
    ),
  );

  const actingIdentity = identities?.find(({ userId }) => userId === chosenId) ?? identities?.[0];
  return { actingIdentity, chooseIdentity };
}
