import { Text } from 'react-native';
import { contentStyles } from './contentStyles';

type PostTextProps = {
  text: string | undefined;
  /** Two lines in place of ten. */
  compact?: boolean;
};

/** What was written with pictures or a video. */
export const PostText = ({ text, compact = false }: PostTextProps) =>
  text ? (
    <Text numberOfLines={compact ? 2 : 10} style={contentStyles.text}>
      {text}
    </Text>
  ) : null;
