import { FlatList } from 'react-native';
import type { PostAsIdentity } from '@/core/records/posts';
import { moderateScale } from '@/core/theme';
import { BottomSheet } from '@/ui/BottomSheet';
import { PersonRow } from '@/ui/PersonRow';

type IdentitySheetProps = {
  identities: PostAsIdentity[];
  selectedId: string | undefined;
  onSelect: (userId: string) => void;
  onClose: () => void;
};

/** Lets the user choose as whom to react and comment. */
export const IdentitySheet = ({ identities, selectedId, onSelect, onClose }: IdentitySheetProps) => (
  <BottomSheet visible title="Post as" height={moderateScale(400)} onClose={onClose}>
    <FlatList
      data={identities}
      keyExtractor={({ userId }) => userId}
      renderItem={({ item: { userId, name, type, profileImage } }) => (
        <PersonRow
          photo={profileImage}
          name={name}
          type={type}
          selected={userId === selectedId}
          onPress={() => {
            onSelect(userId);
            onClose();
          }}
        />
      )}
    />
  </BottomSheet>
);
