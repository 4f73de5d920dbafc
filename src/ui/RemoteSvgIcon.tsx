import { Component, type ReactNode, useEffect, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { SvgXml } from 'react-native-svg';
import { describeFailure } from '@/core/api/describeFailure';
import { colors } from '@/core/theme';

export type RemoteSvgIconProps = {
  uri: string;
  width?: number;
  height?: number;
};

/** Draws the SVG file of a web address. Decorative: the control around it carries the name. */
export function RemoteSvgIcon({ uri, width = 24, height = 24 }: RemoteSvgIconProps) {
  const [xml, setXml] = useState('');

  useEffect(() => {
    const request = new AbortController();
    setXml('');
    fetch(uri, { signal: request.signal })
      .then((response) => response.text())
      .then((text) => request.signal.aborted || setXml(text))
      .catch((problem) => request.signal.aborted || console.error('Error fetching SVG:', describeFailure(problem)));
    return () => request.abort();
  }, [uri]);

  return (
    <View style={[styles.place, { height, width }]}>
      {xml ? (
        <NothingIfBroken key={xml}>
          <SvgXml xml={xml} width={width} height={height} onError={raise} />
        </NothingIfBroken>
      ) : (
        <ActivityIndicator size="small" color={colors.Highlight} />
      )}
    </View>
  );
}

function raise(problem: Error) {
  throw problem;
}

/** What arrives may be an error page or a damaged file: its place stays empty, the screen around it stands. */
class NothingIfBroken extends Component<{ children: ReactNode }> {
  state = { broken: false };
  static getDerivedStateFromError = () => ({ broken: true });

  render() {
    return this.state.broken ? null : this.props.children;
  }
}

const styles = StyleSheet.create({
  place: { alignItems: 'center', justifyContent: 'center' },
});
