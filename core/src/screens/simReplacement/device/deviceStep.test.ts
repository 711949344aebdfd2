import { SimType } from '@/common/enums/sims';
import { type DeviceEntries, deviceStep, questionAbout } from './deviceStep';
import { canOrderSim } from './simType';

const nothing: DeviceEntries = { brandText: '', modelText: '', isAcknowledged: false };
const brand = { name: 'Acme', value: 'acme' };
const sure = { name: 'One', value: 'one' };
const unsure = { name: 'Two', value: 'two', requiresCompatibilityAcknowledgement: true };
const otherBrand = { name: 'Another', value: 'brand-not-listed' };
const otherModel = { name: 'Another', value: 'model-not-listed' };

it.each<[string, Partial<DeviceEntries>, ReturnType<typeof deviceStep>]>([
  ['nothing chosen', { isAcknowledged: true }, { asksForLook: false, isComplete: false }],
  ['a brand alone', { brand }, { asksForLook: false, isComplete: false }],
  ['a model', { brand, model: sure }, { asksForLook: false, isComplete: true }],
  ['a model to look at', { brand, model: unsure }, { asksForLook: true, isComplete: false }],
  [
    'a model that was looked at',
    { brand, model: unsure, isAcknowledged: true },
    { asksForLook: true, isComplete: true },
  ],
  [
    'a brand that isn’t described',
    { brand: otherBrand, brandText: ' \n', modelText: 'Acme' },
    { unlisted: 'brand', description: ' \n', asksForLook: false, isComplete: false },
  ],
  [
    'a brand in words',
    { brand: otherBrand, brandText: 'B' },
    { unlisted: 'brand', description: 'B', asksForLook: false, isComplete: true },
  ],
  [
    'a model that isn’t described',
    { brand, model: otherModel, brandText: 'B' },
    { unlisted: 'model', description: '', asksForLook: false, isComplete: false },
  ],
  [
    'a model in words',
    { brand, model: otherModel, modelText: 'M' },
    { unlisted: 'model', description: 'M', asksForLook: false, isComplete: true },
  ],
])('%s', (_, entries, step) => expect(deviceStep({ ...nothing, ...entries })).toEqual(step));

it('asks nobody to look at an exempt model', () => {
  expect(deviceStep({ ...nothing, brand, model: unsure }, 'Two').isComplete).toBe(true);
});

it('names the brand, where there is one, and who asks', () => {
  const ask = (entries: Partial<DeviceEntries>) => {
    const all = { ...nothing, ...entries };
    return questionAbout(all, deviceStep(all), 'emma@tuvora.example');
  };
  expect(ask({ brand: otherBrand })).toBe('N/A | N/A | emma@tuvora.example');
  expect(ask({ brand, model: otherModel })).toBe('acme | N/A | emma@tuvora.example');
});

it.each([
  [undefined, [brand], true, false],
  [SimType.SIM, undefined, false, true],
  [SimType.eSIM, undefined, false, false],
  [SimType.eSIM, [], false, true],
  [SimType.eSIM, [brand], false, false],
  [SimType.eSIM, [brand], true, true],
])('orders %s with the phones %j and the device complete: %s → %s', (simType, brands, isComplete, can) => {
  expect(canOrderSim(simType, brands, { asksForLook: false, isComplete })).toBe(can);
});
