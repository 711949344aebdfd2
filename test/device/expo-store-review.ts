import { phone } from './_phone';

export const isAvailableAsync = async () => true;
export const requestReview = async () => void phone.handedOver.push({ to: 'store review', what: null });
