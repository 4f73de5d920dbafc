import { Image, type ImageStyle, type StyleProp } from 'react-native';

type LogoProps = {
  /** The sign without the name. */
  small?: boolean;
  /** Gives the size. */
  style: StyleProp<ImageStyle>;
};

export function Logo({ small = false, style }: LogoProps) {
  return (
    <Image
      source={small ? require('../../assets/images/logo-mark.png') : require('../../assets/images/Logo1.png')}
      accessibilityLabel="Zentrovia"
      resizeMode="contain"
      style={style}
    />
  );
}
