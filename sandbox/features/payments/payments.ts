import type { Feature } from '@sandbox/core/feature';
import { askBank, takeResult } from './paying/bank';
import { type Asked, type Payment, type PaymentRequest, type Purpose, purposeOf } from './paying/request';
import { settle } from './paying/settle';
import { declined, failureOf, faultOf, needsBank } from './paying/verdict';

/** The back end looks at a payment, then the provider, then the bank where it has to. */
function answer(context: Asked, payment: Payment, { hasBankAgreed = false } = {}) {
  const error = faultOf(context, payment);
  if (error) return context.json({ error }, 400);
  const failure = failureOf(context, payment);
  if (failure) return context.json(failure);
  if (!hasBankAgreed && needsBank(context, payment))
    return context.json({ resultCode: 'RedirectShopper', action: askBank(context, payment) });
  return context.json(settle(context, payment));
}

const pay = (purpose?: Purpose) => async (context: Asked) => {
  const request = await context.req.json<PaymentRequest>();
  return answer(context, { ...request, purpose: purpose ?? purposeOf(request) });
};

export const payments: Feature = {
  rest(app) {
    app.post('/payments/adyen/payments', pay());
    app.post('/payments/adyen/repayment', pay('repayment'));
    app.post('/payments/adyen/payments/details', async (context) => {
      const { details } = await context.req.json<{ details?: { redirectResult?: string } }>();
      const payment = takeResult(context, details?.redirectResult);
      return payment ? answer(context, payment, { hasBankAgreed: true }) : context.json(declined);
    });
  },
};
