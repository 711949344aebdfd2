import { toast } from '@/platform/screen/toast';
import { forgetCartTurns } from '@/state/cart/cartTurns';
import { failOnRefusals, resetPhone } from './phone';

// The app in a test talks to a sandbox of its own, in this process.
beforeEach(resetPhone);
afterEach(failOnRefusals);
// An answer that a test left waiting must not hold up the next one's cart.
afterEach(forgetCartTurns);
// Else the next test's pop-up would show it.
beforeEach(() => toast.hide());
