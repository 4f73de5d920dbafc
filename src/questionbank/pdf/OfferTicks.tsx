import { useFlashListContext } from '@shopify/flash-list';
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { moderateScale } from '@/core/theme';
import { CheckboxListItem } from '@/ui/form/CheckboxListItem';
import { type Offer, withTop } from './offer';
import type { Builder } from './useBuilder';

/** Stands above the questions that were found, and brings them into sight. */
export function OfferTicks({ builder, offer }: { builder: Builder; offer: Offer }) {
  const list = useFlashListContext();
  const shown = useRef(false);

  return (
    <View
      onLayout={({ nativeEvent }) => {
        if (!shown.current) list?.getRef()?.scrollToOffset({ offset: nativeEvent.layout.y, animated: true });
        shown.current = true;
      }}
      style={styles.row}
    >
      <View style={styles.tick}>
        <CheckboxListItem
          title={`Select Top ${offer.count}`}
          isChecked={offer.topTicked}
          onToggle={() => builder.setOffer(withTop(offer, !offer.topTicked))}
        />
      </View>
      <View style={styles.tick}>
        <CheckboxListItem
          title="Answer required"
          isChecked={builder.withAnswers}
          onToggle={() => builder.setWithAnswers(!builder.withAnswers)}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: moderateScale(12) },
  tick: { flex: 1 },
});
