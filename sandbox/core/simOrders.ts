import type { SimSwapRequest } from '@/gateway/graphql/documents/simReplacement';
import type { World } from './world';

/** Replacement SIMs that were ordered and wait to be activated. */
export const simOrders = (world: World) => world.part<SimSwapRequest[]>('SIM orders', () => []);

export function orderReplacement(world: World, msisdn: string, isESim: boolean): SimSwapRequest {
  const order = {
    msisdn,
    status: 'IDLE',
    type: isESim ? 'ESIM' : 'SIM',
    sequenceNumber: '1',
    orderId: world.nextId('SIM').replace('-', ''),
    isESim,
  };
  simOrders(world).push(order);
  return order;
}

/** Numbers whose SIM for our own network is on its way. */
export const movingNumbers = (world: World) => world.part('SIMs for our network', () => new Set<string>());
