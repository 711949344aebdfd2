/** An amount without the crumbs that sums of decimals leave. */
export const cents = (amount: number) => Math.round(amount * 100) / 100;
