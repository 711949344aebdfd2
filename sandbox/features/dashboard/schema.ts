import { kinds } from './planRecords';

const fields = (type: string, names: string[]) => names.map((name) => `${name}: ${type}`).join('\n');
const namesOf = (pick: (name: string) => string[]) => kinds.flatMap(({ name }) => pick(name));

export const dashboardSchema = /* GraphQL */ `
    extend type Query {
      getDashboardData(
        type: String!
        msisdn: String!
        channel: String!
        country: String!
        forceRefresh: Boolean!
        numberOfDaysToKeepTheNotificationMessage: Int
      ): DashboardData
    }
    type DashboardData {
      unreadNotifications: Int
      planVersion: Int
      showRoaming: Boolean
      extraBoltons: [ExtraBolton!]
      dataCapBoltons: [ExtraBolton!]
      balance: [Balance!]
      mainBalance: [Balance!]
      promotionalBalance: [Balance!]
      freeAddons: [FreeAddon!]
      autoTopup: [AutoTopUp!]
      currentBill: CurrentBill
      plans: [DashboardPlan!]
      addons: [DashboardAddon!]
      bills: [Bill!]
      latestBill: Bill
      userBillingType: String!
      activityHistory: RecentUsage
      userOffers: [ProductOffer!]
      allowance: AccountAllowance
      cpaExists: Boolean
      purchaseHistory: PurchaseHistory
      promotionTypes: [String!]
      contractDiscountAmount: ContractDiscount
      dunning: Boolean
      dunningData: DunningData
    }
    type ExtraBolton {
      offerId: String!
      name: String!
      cost: Int!
      statusId: Int
      endDate: String
      addonType: String
    }
    type Balance {
      currentAmount: Float!
      initialAmount: Float
      description: String
      expirationDate: String
      unitType: String
    }
    type FreeAddon {
      accountId: String!
      name: String!
      allowanceValue: Float
      currentAmount: Float
      expirationDate: String
      effectiveDate: String
      unit: String
      unitType: String
    }
    type AutoTopUp {
      status: String!
      topupAmount: Float
      thresholdAmount: Float
      cap: Float
    }
    type CurrentBill {
      nextBill: NextBill
      additionalCharges: Float
    }
    type NextBill {
      amount: Float!
      period: String!
      paymentLink: String
      merchantReference: String
    }
    type Bill {
      status: String!
      period: String!
      totalBillAmount: Float!
      pdfUrl: String
      paymentLink: String
    }
    type DashboardPlan {
      offerId: String!
      name: String!
      expiration: String
      effectiveDate: String
      cost: Int
      isSimoPlus: Boolean
      isRoaming: Boolean
      isNonBundle: Boolean
      isOffline: Boolean
      call_is_roaming: Boolean
      sms_is_roaming: Boolean
      ${fields(
        'Float',
        namesOf((name) => [`total_${name}`, `${name}_left`, `${name}_consumed`]),
      )}
      ${fields(
        'String',
        ['data', 'roaming_data'].flatMap((name) => [
          `total_${name}_unit`,
          `${name}_left_unit`,
          `${name}_consumed_unit`,
        ]),
      )}
      ${fields(
        'Boolean',
        kinds.flatMap((kind) => [kind.exists, ...('unlimited' in kind ? [kind.unlimited] : [])]),
      )}
      offer: HeldOffer
      recurring: Recurring
      addonsData: AddonsData
      allowances: [PlanAllowance!]
      queuedPlan: QueuedPlan
      roamingBlockingDetails: RoamingBlock
    }
    type HeldOffer {
      offerId: String!
      name: String!
      type: String!
      billingType: BillingType!
      isActive: Boolean
      boltonSetting: BoltonSetting
    }
    type BoltonSetting {
      oneOffPurchaseAllowed: Boolean!
      renewablePurchaseAllowed: Boolean!
    }
    type Recurring {
      isAutoRenew: Boolean!
      isForbiddenTurnOff: Boolean
      expiryDate: String
      price: Float
      discountedPrice: Float
      discountExpiryDate: String
      isRecurringAllowed: Boolean
    }
    type AddonsData {
      left: Float!
      total: Float!
      leftUnit: String!
      totalUnit: String!
    }
    type PlanAllowance {
      accountName: String!
      exists: Boolean!
      isUnlimited: Boolean
      unitType: String
      total: Float
      consumed: Float
      left: Float
    }
    type QueuedPlan {
      offerId: String!
      queuedUntil: String
    }
    type RoamingBlock {
      isRoamingBlocked: Boolean!
      blockingRemainingDays: Int
    }
    type DashboardAddon {
      offerId: String!
      name: String!
      expiration: String
      ${fields(
        'Float',
        ['data', 'call', 'international_call', 'sms'].flatMap((name) => [
          `total_${name}`,
          `${name}_left`,
          `${name}_consumed`,
        ]),
      )}
    }
    type RecentUsage {
      calls: [UsageEntry!]
      sms: [UsageEntry!]
      data: [UsageEntry!]
    }
    type AccountAllowance {
      data: DataAllowance
      sms: CountedAllowance
      minutes: CountedAllowance
      nationalUnlimited: Boolean
      internationalUnlimited: Boolean
    }
    type DataAllowance {
      exists: Boolean!
      expiry: String
      data: DataCounter
    }
    type DataCounter {
      left: Float
      consumed: Float
      total: Float
      isUnlimited: Boolean
      totalUnit: String
      leftUnit: String
      consumedUnit: String
    }
    type CountedAllowance {
      exists: Boolean!
      expiry: String
      local: AllowanceCounter
      l2l: AllowanceCounter
      flexi: AllowanceCounter
      aio: AllowanceCounter
      roaming: AllowanceCounter
    }
    type AllowanceCounter {
      left: Float
      consumed: Float
      total: Float
      exists: Boolean!
      isUnlimited: Boolean
    }
    type PurchaseHistory {
      bundles: [PurchasedBundle!]
    }
    type PurchasedBundle {
      productId: String!
      expiryDate: String!
      lostPromotionalDiscount: Float
      lostPromotionStartCycleValue: Int
      lostPromotionRemainingCyclesValue: Int
      lostPromotionalDiscountType: Int
    }
    type ContractDiscount {
      isDiscountExist: Boolean!
      calculationType: Int
      name: String
      description: String
      amount: Float
      startsOn: String
      endsOn: String
      reccurringMonths: Int
      rewardType: Int
    }
    type DunningData {
      paymentReference: String
      paymentMethod: String
      success: Boolean
      crmId: String
      msisdn: String
      merchantAccount: String
      merchantReference: String
      country: String
      channel: String
      orderID: String
      productIds: [String!]
      productName: String
      transactionType: String
      transactionDateTime: String
      currency: String
      amount: Float
      failure: DunningFailure
    }
    type DunningFailure {
      failureReason: String
      reasonCode: String
    }
`;
