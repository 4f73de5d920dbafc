import { Picture } from '@/device/Picture';
import type { RemoteSvgIconProps } from './RemoteSvgIcon';

/** A browser draws the files of this kind itself. */
export const RemoteSvgIcon = ({ uri, width = 24, height = 24 }: RemoteSvgIconProps) => (
  <Picture source={uri} contentFit="contain" style={{ height, width }} />
);
