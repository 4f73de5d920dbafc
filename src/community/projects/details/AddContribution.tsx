import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import type { Project } from '@/core/store/projects';
import { colors, isTablet, moderateScale } from '@/core/theme';
import { AppIcon } from '@/ui/icons/AppIcon';
import { Touchable } from '@/ui/Touchable';
import type { MediaKind } from '../../posts/mediaKinds';
import { CreatePost } from '../composer/CreatePost';

type AddContributionProps = {
  project: Project;
  /** Of the contributions on show. */
  kind: MediaKind;
  /** The button is on show. */
  offered: boolean;
  onAdded: () => void;
};

/**
 * Floats over the contributions and opens the composer; articles are written in the web app.
 * While it is not offered, it keeps what was begun.
 */
export function AddContribution({ project, kind, offered, onAdded }: AddContributionProps) {
  const navigation = useNavigation();
  const [writing, setWriting] = useState(false);

  return (
    <>
      {offered && (
        <Touchable
          accessibilityLabel="Add a contribution"
          onPress={() => (kind === 'Articles' ? navigation.navigate('OpenFromWeb') : setWriting(true))}
          style={styles.button}
        >
          <AppIcon name="Plus" size={moderateScale(isTablet ? 14 : 20)} color={colors.primaryWhite} />
        </Touchable>
      )}
      <CreatePost
        project={project}
        visible={writing}
        onClose={() => setWriting(false)}
        onPosted={() => {
          setWriting(false);
          onAdded();
        }}
      />
    </>
  );
}

const DIAMETER = moderateScale(isTablet ? 36 : 52);

const styles = StyleSheet.create({
  button: {
    alignItems: 'center',
    backgroundColor: colors.buttonColor,
    borderRadius: DIAMETER / 2,
    bottom: moderateScale(20),
    boxShadow: '0 2px 8px #00000040',
    height: DIAMETER,
    justifyContent: 'center',
    position: 'absolute',
    right: moderateScale(16),
    width: DIAMETER,
  },
});
