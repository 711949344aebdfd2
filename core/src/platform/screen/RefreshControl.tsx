import type { ComponentType } from 'react';
import { type RefreshControlProps, RefreshControl as System } from 'react-native';

/** Pulling a page down asks for it anew: `<ScrollView refreshControl={<RefreshControl … />}>`. */
export const RefreshControl: ComponentType<RefreshControlProps> = System;
