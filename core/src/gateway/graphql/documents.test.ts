import { rootFields, schemaOf } from '@sandbox/core/graphql';
import { features } from '@sandbox/features';
import { type DocumentNode, validate } from 'graphql';
import * as account from './documents/account';
import * as addresses from './documents/addresses';
import * as cart from './documents/cart';
import * as codes from './documents/codes';
import * as contracts from './documents/contracts';
import * as dashboard from './documents/dashboard';
import * as engagement from './documents/engagement';
import * as numbers from './documents/numbers';
import * as offers from './documents/offers';
import * as paying from './documents/paying';
import * as plans from './documents/plans';
import * as porting from './documents/porting';
import * as profile from './documents/profile';
import * as session from './documents/session';
import * as simReplacement from './documents/simReplacement';

const documents: Record<string, DocumentNode> = {
  ...account,
  ...addresses,
  ...cart,
  ...codes,
  ...contracts,
  ...dashboard,
  ...engagement,
  ...numbers,
  ...offers,
  ...paying,
  ...plans,
  ...porting,
  ...profile,
  ...session,
  ...simReplacement,
};

const schema = schemaOf(features);
const answered = features.flatMap(({ resolvers = {} }) => Object.keys(resolvers));

test.each(Object.entries(documents))('the gateway understands %s', (_, document) => {
  expect(validate(schema, document)).toEqual([]);
  expect(answered).toEqual(expect.arrayContaining(rootFields(document)));
});
