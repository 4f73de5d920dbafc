import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import type { Project } from '@/core/records/projects';
import { AddButton } from '@/ui/AddButton';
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
        <AddButton
          label="Add a contribution"
          onPress={() => (kind === 'Articles' ? navigation.navigate('OpenFromWeb') : setWriting(true))}
        />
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
