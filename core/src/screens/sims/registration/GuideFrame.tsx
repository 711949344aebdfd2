import { type CustomBlockRenderer, defaultHTMLElementModels, HTMLContentModel } from '@native-html/render';
import { StyleSheet, View } from 'react-native';
import { Config } from '@/common/config/config';
import { isUnder, toContentUrl } from '@/common/links/url';
import { WebBox } from '@/components/browser/WebBox';

/** The shape of a film, which is what editors embed most. */
const USUAL_SHAPE = 16 / 9;

/** A secure page, or one of the content's own host, which on a developer's machine is plain http. */
const mayBeFramed = (address: string) =>
  /^https:\/\//i.test(address) || isUnder(address, /^https?:\/\/[^/]+/.exec(Config.aemUrl ?? '')?.[0]);

/** What a frame shows, if it may. Editors leave out "https:", or the content's own host. */
export function frameAddress(src: string | undefined): string | undefined {
  const address = src && toContentUrl(src.replace(/^\/\//, 'https://'));
  return address && mayBeFramed(address) ? address : undefined;
}

/** As wide as the guide, in the shape that its editor gave it. */
const GuideFrame: CustomBlockRenderer = ({ tnode }) => {
  const { src, width, height } = tnode.attributes;
  const address = frameAddress(src);
  if (!address) return null;
  const shape = Number(width) / Number(height);
  // Beside a width such as "100%", the height stands as it is.
  const size = Number.isFinite(shape) && shape > 0 ? { aspectRatio: shape } : sizeOf(Number(height));
  return (
    <View style={[styles.frame, size]}>
      <WebBox address={address} framedBy={Config.aemUrl} mayGo={mayBeFramed} />
    </View>
  );
};

const sizeOf = (height: number) => (height > 0 ? { height } : { aspectRatio: USUAL_SHAPE });

/** What lets the renderer of HTML draw frames, which it leaves out otherwise. */
export const withFrames = {
  renderers: { iframe: GuideFrame },
  customHTMLElementModels: {
    iframe: defaultHTMLElementModels.iframe.extend({ contentModel: HTMLContentModel.block }),
  },
};

const styles = StyleSheet.create({ frame: { width: '100%', borderRadius: 12, overflow: 'hidden' } });
