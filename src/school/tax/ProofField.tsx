import { StyleSheet, Text, View } from 'react-native';
import type { Attachment } from '@/core/records/attachments';
import { colors, fonts, size } from '@/core/theme';
import { FormField } from '@/ui/form/FormField';
import { AppIcon } from '@/ui/icons/AppIcon';
import { RoundAction } from '@/ui/RoundAction';
import { SmallButton } from '@/ui/SmallButton';
import { fileNameOf } from './rules';

type ProofFieldProps = {
  attachment: Attachment | null;
  error?: string;
  /** A document is being chosen or uploaded. */
  busy: boolean;
  onPick: () => void;
  onRemove: () => void;
};

const HINT =
  '(.pdf, .doc, .docx , .jpg, .jpeg | Max.: 2Mb) For address proof, we accept Aadhaar Card, Passport, Voter ID, Driving License';

/** The document that proves the address. */
export const ProofField = ({ attachment, error, busy, onPick, onRemove }: ProofFieldProps) => (
  <FormField label="Upload document for address proof" required error={error}>
    {attachment ? (
      <View style={styles.file}>
        <AppIcon name="Doc" size={18} color={colors.OldPink} />
        <Text numberOfLines={1} style={styles.name}>
          {fileNameOf(attachment)}
        </Text>
        <View style={styles.remove}>
          <RoundAction glyph="Close_Bold" label="Remove document" diameter={22} onPress={onRemove} />
        </View>
      </View>
    ) : (
      <>
        <View style={styles.upload}>
          <SmallButton glyph="Upload" label="Upload Document" busy={busy} onPress={onPick} />
        </View>
        <Text style={styles.hint}>{HINT}</Text>
      </>
    )}
  </FormField>
);

const styles = StyleSheet.create({
  upload: { alignItems: 'flex-start' },
  hint: { color: colors.dimGray, fontFamily: fonts.regular, fontSize: size.smallText, marginHorizontal: 6 },
  file: {
    alignItems: 'center',
    alignSelf: 'flex-start',
    backgroundColor: colors.lavenderGray,
    borderRadius: 10,
    flexDirection: 'row',
    gap: 8,
    marginRight: 10,
    marginTop: 10,
    maxWidth: '90%',
    paddingHorizontal: 14,
    paddingVertical: 12,
  },
  name: { color: colors.primaryBlack, flexShrink: 1, fontFamily: fonts.medium, fontSize: size.description },
  remove: { position: 'absolute', right: -10, top: -10 },
});
