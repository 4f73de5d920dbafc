import { useContext, useEffect, useRef, useState } from 'react';
import { StyleSheet, Text, TextInput, View } from 'react-native';
import { colors, fonts, size } from '@/core/theme';
import { SubmitContext } from '../form/submit';
import { useOwnChange } from '../form/useOwnChange';
import { CODE_LENGTH, codeIn } from './rules';

type CodeBoxesProps = {
  code: string;
  onChange: (code: string) => void;
  autoFocus?: boolean;
};

/** One digit a box, with a single field over them: so a code can be pasted, or filled in by the phone or browser. */
export function CodeBoxes({ code, onChange, autoFocus }: CodeBoxesProps) {
  const [focused, setFocused] = useState(false);
  const [shown, change] = useOwnChange(code, onChange);
  const submit = useContext(SubmitContext);
  const input = useRef<TextInput>(null);
  const active = focused ? Math.min(shown.length, CODE_LENGTH - 1) : -1;

  // A refused code has been taken away, also when a button sent it.
  useEffect(() => {
    if (!code) input.current?.focus();
  }, [code]);

  return (
    <View style={styles.boxes}>
      {Array.from({ length: CODE_LENGTH }, (_, position) => (
        <View key={String(position)} aria-hidden style={[styles.box, position === active && styles.active]}>
          <Text style={styles.digit}>{shown[position]}</Text>
        </View>
      ))}
      <TextInput
        ref={input}
        accessibilityLabel={`Code of ${CODE_LENGTH} digits`}
        autoComplete="one-time-code"
        autoFocus={autoFocus}
        // A wrong code is typed again.
        blurOnSubmit={false}
        caretHidden
        inputMode="numeric"
        onBlur={() => setFocused(false)}
        onChangeText={(text) => change(codeIn(text))}
        onFocus={() => setFocused(true)}
        onSubmitEditing={submit}
        style={[StyleSheet.absoluteFill, styles.input]}
        value={shown}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  boxes: { flexDirection: 'row', gap: 14 },
  box: { alignItems: 'center', borderBottomColor: colors.ModalGrey, borderBottomWidth: 2, height: 44, width: 40 },
  active: { borderBottomColor: colors.OldPink },
  digit: { color: colors.primaryBlack, fontFamily: fonts.semibold, fontSize: size.logoText, lineHeight: 40 },
  // The text lies beside the boxes: a press on any of them puts the cursor after the last digit.
  input: { color: 'transparent', left: -100, outlineStyle: 'solid', outlineWidth: 0 },
});
