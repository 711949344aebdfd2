import { useRef, useState } from 'react';
import { Image, Pressable, ScrollView, Text, View } from 'react-native';
import { getGoogleAutoCompleteAddressSearchAPIUrl } from '@/common/links/placesAddress';
import { biometrics } from '@/platform/device/biometrics';
import { localNotifications } from '@/platform/device/localNotifications';
import { currentPosition } from '@/platform/device/location';
import { networkState } from '@/platform/device/network';
import { push } from '@/platform/device/push';
import { shareText } from '@/platform/device/share';
import { askForReview } from '@/platform/device/storeReview';
import { pickDocuments } from '@/platform/files/documents';
import { fetchDocument, saveDocument } from '@/platform/files/downloads';
import { PdfPage } from '@/platform/files/PdfPage';
import { pickPhotos } from '@/platform/files/photos';
import { showDialog } from '@/platform/screen/dialog';
import { RefreshControl } from '@/platform/screen/RefreshControl';
import { ToastHost } from '@/platform/screen/ToastHost';
import { onTextLines } from '@/platform/screen/textLines';
import { toast } from '@/platform/screen/toast';
import { WebPage } from '@/platform/screen/WebPage';
import { SecureEnclaveModule } from '@/platform/storage/deviceKeys';
import { keychain } from '@/platform/storage/keychain';
import { Captcha, type CaptchaHandle } from '@/platform/vendors/Captcha';
import { ConsentHost } from '@/platform/vendors/ConsentHost';
import { consentManager } from '@/platform/vendors/consentManager';
import { places } from '@/platform/vendors/places';
import { remoteConfig } from '@/platform/vendors/remoteConfig';
import { showGallery } from './gallery';

/** A button that shows what a facility answered. */
function Try({ name, run }: { name: string; run: () => unknown }) {
  const [answer, setAnswer] = useState('');
  const press = async () => {
    try {
      setAnswer(JSON.stringify(await run()) ?? 'done');
    } catch (error) {
      setAnswer(`failed: ${error}`);
    }
  };
  return (
    <View style={{ gap: 4 }}>
      <Pressable accessibilityRole="button" onPress={press} style={button}>
        <Text style={{ color: '#fff' }}>{name}</Text>
      </Pressable>
      <Text testID={name}>{answer.slice(0, 300)}</Text>
    </View>
  );
}

const button = { backgroundColor: '#0b5fd6', padding: 12, borderRadius: 8, alignSelf: 'flex-start' } as const;

function CaptchaTry() {
  const captcha = useRef<CaptchaHandle>(null);
  const [said, setSaid] = useState('');
  const open = () => captcha.current?.open();
  return (
    <>
      <Try name="Captcha" run={open} />
      <Text testID="captcha-said">{said}</Text>
      <Captcha
        ref={captcha}
        name="Security check"
        siteKey="key"
        baseUrl="/services/captcha"
        action="login"
        onVerify={(token) => setSaid(`verified ${token.length > 8}`)}
        onClose={() => setSaid('closed')}
      />
    </>
  );
}

function PhotoTry() {
  const [address, setAddress] = useState<string>();
  const pick = async () => {
    const photos = await pickPhotos(2);
    setAddress(photos?.[0]?.uri);
    return photos?.map(({ fileName, fileSize, type }) => ({ fileName, fileSize, type }));
  };
  return (
    <>
      <Try name="Photos" run={pick} />
      {address ? <Image source={{ uri: address }} style={{ width: 80, height: 80 }} /> : null}
    </>
  );
}

const html =
  '<p>A page of our own</p><script>ReactNativeWebView.postMessage("hello " + window.from)</script>';

function WebPageTry() {
  const [said, setSaid] = useState('');
  const [place, setPlace] = useState('');
  const mayGo = (address: string) => {
    const isForApp = address.includes('appRedirection');
    if (isForApp) setPlace(`the app follows ${address}`);
    return !isForApp;
  };
  return (
    <>
      <Text testID="page-said">{said}</Text>
      <WebPage html={html} script="window.from = 'the script'" onMessage={setSaid} style={{ height: 60 }} />
      <Text testID="page-place">{place}</Text>
      <WebPage
        address={`${location.origin}/de/de/hilfe.html`}
        mayGo={mayGo}
        onAddress={setPlace}
        style={{ height: 160 }}
      />
    </>
  );
}

async function secret() {
  await keychain.set('gallery', 'gallery', 'secret text');
  const item = await keychain.get('gallery');
  const clear = JSON.stringify(localStorage).includes('secret text');
  await keychain.reset('gallery');
  return [item?.secret, clear, await keychain.get('gallery')];
}

async function guardedSecret() {
  await keychain.set('guarded', 'guarded', 'for your eyes', { guarded: true });
  return keychain.get('guarded', { prompt: { title: 'Authenticate to access biometric data' } });
}

async function proof() {
  const keyId = (await SecureEnclaveModule?.generateKeyIos()) ?? '';
  const text = await SecureEnclaveModule?.attestKeyIos(keyId, 'nonce');
  return Object.keys(JSON.parse(atob(text ?? '')));
}

const logOut = () =>
  showDialog('Log out?', 'Your numbers stay as they are.', [
    { text: 'Stay', style: 'cancel' },
    { text: 'Log out', style: 'destructive', onPress: () => showDialog('Logged out') },
  ]);

const notify = () =>
  localNotifications.show({ id: 0, title: 'Your data is running low', message: '80 % is used.' });

async function download() {
  const found = await fetchDocument('/services/consent');
  return [found.status, await saveDocument('../consent.json', found.base64(), 'application/json')];
}

function PdfTry() {
  const [said, setSaid] = useState('');
  return (
    <>
      <Text testID="pdf-said">{said}</Text>
      <PdfPage
        address="/services/consent"
        onError={({ message }) => setSaid(message)}
        style={{ height: 20 }}
      />
      <PdfPage address="/gateway/documents/contract-summary/110005.pdf" style={{ height: 120 }} />
    </>
  );
}

function RefreshTry() {
  const [count, setCount] = useState(0);
  const [refreshing, setRefreshing] = useState(false);
  const refresh = () => {
    setRefreshing(true);
    setTimeout(() => {
      setCount(count + 1);
      setRefreshing(false);
    }, 1000);
  };
  return (
    <ScrollView
      testID="pull"
      style={{ height: 160, flexGrow: 0, backgroundColor: '#f4f7fd' }}
      refreshControl={<RefreshControl refreshing={refreshing} onRefresh={refresh} />}
    >
      {Array.from({ length: 12 }, (_, row) => (
        <Text key={row} style={{ padding: 12 }}>{`Row ${row + 1}, refreshed ${count} times`}</Text>
      ))}
    </ScrollView>
  );
}

const long =
  'A text that goes on for a while, so that a phone needs more than the two lines it is given here. ';

function LinesTry() {
  const [lines, setLines] = useState(0);
  return (
    <>
      <Text testID="lines">{`${lines} lines`}</Text>
      <Text numberOfLines={2} style={{ fontSize: 15, lineHeight: 22 }} {...onTextLines(setLines)}>
        {long.repeat(3)}
      </Text>
    </>
  );
}

const Hosts = () => (
  <>
    <ConsentHost />
    <ToastHost />
  </>
);

async function config() {
  await remoteConfig.fetchAndActivate();
  return remoteConfig.getValue('content').slice(0, 40);
}

const tries: [name: string, run: () => unknown][] = [
  ['Secret', secret],
  ['Guarded secret', guardedSecret],
  ['Device key', proof],
  ['Biometrics', () => biometrics.prompt('Confirm FaceID')],
  ['Dialog', logOut],
  ['Consent', () => consentManager.start('s', 'd', navigator.language, {}, true).then(() => 'asked')],
  [
    'Consent status',
    () => Promise.all(['C0001', 'C0002', 'C0004'].map(consentManager.getConsentStatusForCategory)),
  ],
  ['Consent script', consentManager.webViewScript],
  ['Remote config', config],
  ['Network', networkState],
  ['Push permission', push.requestPermission],
  ['Notification', notify],
  ['Position', currentPosition],
  ['Places', () => places.search(`${getGoogleAutoCompleteAddressSearchAPIUrl()}country:FR&input=rue+m`)],
  ['Documents', () => pickDocuments(['application/pdf', 'image/*'], { multiple: true })],
  ['Download', download],
  ['Share', () => shareText({ message: 'Get 10 GB for free', url: 'https://tuvora.example' })],
  ['Store review', askForReview],
  ['Toast', () => toast.show({ type: 'success', text1: 'Saved', text2: 'Your plan renews on 1 May.' })],
];

showGallery('Platform', [
  ['Facilities', () => tries.map(([name, run]) => <Try key={name} name={name} run={run} />)],
  ['Photos', PhotoTry],
  ['Captcha', CaptchaTry],
  ['Web page', WebPageTry],
  ['PDF', PdfTry],
  ['Pull to refresh', RefreshTry],
  ['Lines of a text', LinesTry],
  ['Hosts', Hosts],
]);
