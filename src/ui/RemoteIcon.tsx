import { Picture } from '@/device/Picture';
import { RemoteSvgIcon } from './RemoteSvgIcon';

/** An icon from the web, drawn or painted. */
export const RemoteIcon = ({ uri, size }: { uri: string; size: number }) =>
  /\.svg$/i.test(uri) ? (
    <RemoteSvgIcon uri={uri} width={size} height={size} />
  ) : (
    <Picture source={uri} contentFit="contain" style={{ height: size, width: size }} />
  );
