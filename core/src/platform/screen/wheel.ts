import type { ComponentRef, Ref } from 'react';
import type { View } from 'react-native';

type ViewRef = Ref<ComponentRef<typeof View>>;

/* For the `ref` of what lies over a page for a moment. Phones have no wheel. */

/** The page is there: a movement that begins here goes on below. */
export const letWheelThrough: ViewRef = null;

/** The page is still to come: a movement that begins here waits for it. */
export const holdWheel: ViewRef = null;
