/* Modules run when they are first used. These listen from the start on, also where the system starts the app by itself. */
import './device/backgroundLocation';
import './device/localNotifications';
import './device/location';
import './device/push';
import './otherTabs';
import './pageHistory';
import './screen/afterPress';
import './screen/controlKeys';
import './screen/hardwareBack';
import './screen/mouseDrag';
import './screen/pageFocus';
import './screen/pressedTexts';
import './screen/reducedMotion';
import './vendors/telemetry';
