import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Refusal } from '@/core/api/refusal';
import { colors, fonts, size } from '@/core/theme';
import { cropPicture } from '@/device/cropPicture';
import type { PickedFile } from '@/device/pickFile';
import { DialogCard } from '../DialogCard';
import { DialogText } from '../DialogText';
import { Overlay } from '../Overlay';
import { RoundButton } from '../RoundButton';
import { RoundedButton } from '../RoundedButton';
import { useTask } from '../useTask';
import { CropFrame } from './CropFrame';
import { areaOf, MAX_ZOOM } from './cut';
import { useCut } from './useCut';

type CropDialogProps = {
  picture: PickedFile;
  onCrop: (cut: PickedFile) => void;
  onCancel: () => void;
  /** The picture cannot be used; `reason` is for the user. */
  onFailure: (reason: string) => void;
};

/** Of a cropped photo, in pixels; the frame has the same shape. */
const PHOTO = { width: 300, height: 400 };
const FRAME_RATIO = PHOTO.width / PHOTO.height;

const UNREADABLE = 'This picture cannot be opened. Please choose another one.';

/** Lets the user choose the part of a picture that is kept. */
export function CropDialog({ picture, onCrop, onCancel, onFailure }: CropDialogProps) {
  const [pictureRatio, setPictureRatio] = useState<number>();
  const { cut, change, frame, panHandlers } = useCut(pictureRatio ?? FRAME_RATIO, FRAME_RATIO);
  const { busy, run, drop } = useTask(onFailure, { quietOnceLeft: true });

  const crop = () =>
    run(async () => {
      try {
        return await cropPicture(picture, areaOf(cut, pictureRatio ?? FRAME_RATIO, FRAME_RATIO), PHOTO);
      } catch {
        throw new Refusal(UNREADABLE);
      }
    }, onCrop);
  const cancel = () => {
    drop();
    onCancel();
  };

  return (
    <Overlay visible label="Crop photo" onDismiss={cancel}>
      <DialogCard
        buttons={
          <>
            <RoundedButton label="Cancel" onPress={cancel} outlined />
            <RoundedButton label="Use photo" onPress={crop} busy={busy} disabled={!pictureRatio} />
          </>
        }
      >
        <DialogText style={styles.title}>Crop photo</DialogText>
        <CropFrame
          uri={picture.uri}
          frame={frame}
          cut={cut}
          pictureRatio={pictureRatio}
          panHandlers={panHandlers}
          onChange={change}
          onLoad={setPictureRatio}
          onError={() => onFailure(UNREADABLE)}
        />
        <View style={styles.zoom}>
          <RoundButton glyph="Minus_Bold" label="Zoom out" onPress={() => change({ factor: 1 / ZOOM_STEP })} />
          <View style={styles.track}>
            <View style={[styles.level, { width: `${((cut.zoom - 1) / (MAX_ZOOM - 1)) * 100}%` }]} />
          </View>
          <RoundButton glyph="Plus_Bold" label="Zoom in" onPress={() => change({ factor: ZOOM_STEP })} />
        </View>
      </DialogCard>
    </Overlay>
  );
}

const ZOOM_STEP = 1.25;

const styles = StyleSheet.create({
  title: { color: colors.OldPink, fontFamily: fonts.semibold, fontSize: size.header },
  zoom: { alignItems: 'center', flexDirection: 'row', gap: 12 },
  track: { backgroundColor: colors.lightGray, borderRadius: 2, height: 4, width: 110 },
  level: { backgroundColor: colors.OldPink, borderRadius: 2, height: 4 },
});
