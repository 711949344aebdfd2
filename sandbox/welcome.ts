import { vouchers } from './core/carts';
import { CODE } from './core/codes';
import { PASSWORD, seedCustomers } from './core/customers';

const countryNames = new Intl.DisplayNames(['en'], { type: 'region' });

/** What `npm start` says: where the app is, whom to sign in as, and what its back end takes. */
export function welcome(address: string): string {
  const customers = seedCustomers();
  const widest = Math.max(...customers.map(({ email }) => email.length));
  const countries = [...new Set(customers.map(({ country }) => country))].map((country) =>
    [
      `  ${countryNames.of(country)}`,
      ...customers
        .filter((customer) => customer.country === country)
        .map(({ email, about }) => `    ${email.padEnd(widest)}  ${about}`),
    ].join('\n'),
  );
  return `
  Tuvora runs at  ${address}

  Sign in with the password ${PASSWORD} as

${countries.join('\n\n')}

  One-time codes are ${CODE}, or ${CODE.slice(0, 5)} where five digits are asked for.
  Vouchers: ${vouchers.map(({ code }) => code).join(', ')}.
  Cards: 4111 1111 1111 1111 pays, 4000 0000 0000 0002 is refused, 4000 0000 0000 3220 asks at the bank first.
  For more ways for a payment to fail, see sandbox/features/payments/paying/verdict.ts.

  Press Ctrl+C to stop.
`;
}
