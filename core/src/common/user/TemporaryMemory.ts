import type { RecurringEnum } from '@/common/enums/plans';
import type { Dynamic } from '@/common/types/dynamic';

/** A renewal that waits until the customer has a payment method; its type is empty when none does. */
interface Renewal {
  _type?: (typeof RecurringEnum)[keyof typeof RecurringEnum] | '';
  _item?: Dynamic;
  _value?: Dynamic;
}

/** What a Dutch customer has entered for a contract. */
interface PostpaidNLData {
  _companyName?: string;
  _kvkNumber?: string;
  _vatNumber?: string;
  _title?: Dynamic;
  _firstName?: string;
  _surname?: string;
  /** As "DD/MM/YYYY". */
  _dob?: string;
  _addressInfo?: Dynamic;
}

/** Whether the checkout opens the payment again when the customer is back, and if so, after a failed one. */
interface PaymentOpening {
  _value?: boolean;
  _retryPayment?: boolean;
}

const emptyNLData: PostpaidNLData = {
  _companyName: '',
  _kvkNumber: '',
  _vatNumber: '',
  _title: '',
  _firstName: '',
  _surname: '',
  _dob: '',
  _addressInfo: {},
};

/** What screens leave for each other that share no parameters. It ends with the app, or with the session. */
export class TemporaryMemory {
  private static instance = new TemporaryMemory();
  static getInstance = () => TemporaryMemory.instance;

  private renewal: Renewal = {};
  private postpaidNL: PostpaidNLData = {};
  private paymentOpening: PaymentOpening = {};

  /** A customer without a number chose to look around first: the dashboard doesn't ask for one again. */
  isNumberCheckPutOff = false;

  setRenewalType(_type: Renewal['_type'], _item?: Dynamic, _value?: Dynamic) {
    this.renewal = { _type, _item, _value };
  }
  getRenewalType = () => this.renewal;

  setPostpaidNLPersonalData(
    _companyName?: string,
    _kvkNumber?: string,
    _vatNumber?: string,
    _title?: Dynamic,
    _firstName?: string,
    _surname?: string,
    _dob?: string,
  ) {
    const entered = { _companyName, _kvkNumber, _vatNumber, _title, _firstName, _surname, _dob };
    this.postpaidNL = { ...this.postpaidNL, ...entered };
  }
  setPostpaidNLAddressData(_addressInfo: Dynamic) {
    this.postpaidNL = { ...this.postpaidNL, _addressInfo };
  }
  getPostpaidNLData = () => this.postpaidNL;
  clearPostpaidNLData() {
    this.postpaidNL = emptyNLData;
  }

  setPaymentOpeningState(_value: boolean, _retryPayment = false) {
    this.paymentOpening = { _value, _retryPayment };
  }
  getPaymentOpeningState = () => this.paymentOpening;

  /** For a sign-out: the next customer must not find, or be charged for, what this one began. */
  clearAll() {
    this.renewal = {};
    this.paymentOpening = {};
    this.isNumberCheckPutOff = false;
    this.clearPostpaidNLData();
  }
}
