import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef, useState } from 'react';
import { getPromotion, type PromotionRecord, type PromotionScreenName } from './api';
import { PromotionModal } from './PromotionModal';

type PromotionScreenProps = {
  screenName: PromotionScreenName;
  /** Who sees the screen; nothing is asked before it is known. The landing page needs none. */
  userId?: string;
  /** Asks when the screen opens, and not again when it is returned to. */
  once?: boolean;
};

/** The promotion pop-up of the screen that draws it: asked for at each visit, and when another user comes. */
export function PromotionScreen({ screenName, userId, once = false }: PromotionScreenProps) {
  const [promotion, setPromotion] = useState<PromotionRecord | null>(null);
  const [inFront, setInFront] = useState(false);
  const asked = useRef(false);

  useFocusEffect(
    useCallback(() => {
      setInFront(true);
      return () => setInFront(false);
    }, []),
  );

  useFocusEffect(
    useCallback(() => {
      if ((!userId && screenName !== 'HOMEPAGE') || (once && asked.current)) return;
      asked.current = true;
      let left = false;
      getPromotion(screenName, userId).then((answer) => {
        if (!left) setPromotion(answer);
      });
      return () => {
        // Never asked for again, so a late answer waits for the user's return.
        if (once) return;
        left = true;
        setPromotion(null);
      };
    }, [screenName, userId, once]),
  );

  return <PromotionModal promotion={inFront ? promotion : null} onClose={() => setPromotion(null)} />;
}
