/*
 * Answers the GraphQL queries and mutations for inbox messages, referral links, the history of use
 * and feedback. The inbox and referral resolvers start from signedIn(call), while the history
 * finds its line by msisdn through ownLine and feedback asks for no customer. Opt-ins and feedback
 * sit in named parts of the world and are changed in place, so later requests see them as long as
 * world.part hands back the same object for the same name. Fields in the schema and resolvers are
 * matched by name, so rename them together.
 */
import { appLanguage } from '@sandbox/core/appLanguage';
import type { Customer } from '@sandbox/core/customers';
import { type Call, type Feature, signedIn } from '@sandbox/core/feature';
import { inboxOf, markMessage, unreadMessages } from '@sandbox/core/inbox';
import { ownLine } from '@sandbox/core/lines';
import { usageOf } from '@sandbox/core/usage';
import type {
  AnalyticsFAQUserFeedbackDto,
  InboxMessage,
  ReferralDetails,
  UsageHistory,
} from '@/gateway/graphql/documents/engagement';

/**
 * Customers who opted in, by crmId. updateCustomerRAF adds to this Set without writing it back,
 * and the factory supplies the empty one to start with.
 */
const referrers = ({ world }: Call) => world.part('referrers', () => new Set<string>());

function referralOf(call: Call, { crmId, country }: Customer): ReferralDetails {
  // Country 'GB' and crmId '42' give a link that ends in "/gb/42".
  const link = `https://friends.tuvora.example/${country.toLowerCase()}/${crmId}`;
  // Encoding turns ":" and "/" into "%3A" and "%2F", so the whole link stays one query value in
  // the three share addresses. The email and link fields carry it unencoded.
  const to = encodeURIComponent(link);
  return {
    optedIn: referrers(call).has(crmId),
    share: {
      email: link,
      facebook: `https://www.facebook.com/sharer/sharer.php?u=${to}`,
      twitter: `https://twitter.com/intent/tweet?url=${to}`,
      whatsapp: `https://wa.me/?text=${to}`,
      link,
    },
  };
}

/** Usage types as the filter numbers them. */
export const usageTypes: Record<string, string> = { 1: 'VOICE', 2: 'SMS', 3: 'DATA' };

/** Messages, referral, the history of use, and feedback. */
export const engagement: Feature = {
  schema: /* GraphQL */ `
    extend type Query {
      getNotificationMessages(lastCreatedDate: String): [InboxMessage!]!
      getCustomerRAF(crmId: String!): Boolean
      getCustomerRAFDetails(eventSource: String): ReferralDetails!
      getActivityHistory(
        msisdn: String!
        startDate: String
        endDate: String
        types: String
        page: Int
        recordsPerPage: Int
      ): UsageHistory!
      analyticsFAQUserFeedback(feedbackDto: AnalyticsFAQUserFeedbackDto!): FeedbackAnswer!
    }
    extend type Mutation {
      updateNotificationMessageReadStatus(
        id: Int!
        isRead: Boolean!
        numberOfDaysToKeepTheNotificationMessage: Int
      ): UnreadMessages!
      updateCustomerRAF(crmId: String, isFriendReferralUsed: Boolean): Boolean!
    }
    type InboxMessage {
      id: Int!
      messageId: String
      msisdn: String
      title: String!
      message: String!
      createdDate: String!
      isRead: Boolean!
      expiryDate: String
      action: MessageAction
    }
    type MessageAction {
      type: String
      product: String
      link: String
    }
    type UnreadMessages {
      unreadNotifications: Int!
    }
    type ReferralDetails {
      optedIn: Boolean!
      share: ReferralLinks
    }
    type ReferralLinks {
      email: String!
      facebook: String!
      twitter: String!
      whatsapp: String!
      link: String!
    }
    type UsageHistory {
      totalPages: Int!
      totalRecords: Int!
      data: [UsageEntry!]!
    }
    type UsageEntry {
      target: String
      date: String!
      type: String
      cost: Float!
      flow: String
      seconds: Int
      usedData: String
      roaming: Boolean
      roamingCountry: VisitedCountry
    }
    type VisitedCountry {
      name: String!
    }
    input AnalyticsFAQUserFeedbackDto {
      page: String!
      isHelpful: Boolean!
      channel: String!
      question: String
      description: String
    }
    type FeedbackAnswer {
      recorded: Boolean!
    }
  `,
  resolvers: {
    getNotificationMessages({ lastCreatedDate }: { lastCreatedDate?: string }, call): InboxMessage[] {
      // A missing or empty date falls back to 1970, which lets the whole inbox through. The
      // comparison below is strict: a message created exactly at lastCreatedDate is left out, so a
      // client can pass the date of its newest message.
      const after = lastCreatedDate ? new Date(lastCreatedDate) : new Date(0);
      return inboxOf(call.world, signedIn(call), call.origin).filter(
        ({ createdDate }) => new Date(createdDate) > after,
      );
    },
    updateNotificationMessageReadStatus({ id, isRead }: { id: number; isRead: boolean }, call) {
      const customer = signedIn(call);
      // Mark first, count second: the answer has to include the change just made.
      markMessage(call.world, customer, id, isRead);
      return { unreadNotifications: unreadMessages(call.world, customer) };
    },

    // Gives true or null, never false; the schema allows null here. ReferralDetails.optedIn reads
    // the same Set but does give false.
    getCustomerRAF: (_, call) => referrers(call).has(signedIn(call).crmId) || null,
    getCustomerRAFDetails: (_, call) => referralOf(call, signedIn(call)),
    updateCustomerRAF(_, call) {
      // A Set holds a crmId once, so repeating the mutation changes nothing.
      referrers(call).add(signedIn(call).crmId);
      return true;
    },

    getActivityHistory(
      args: {
        msisdn: string;
        startDate?: string;
        endDate?: string;
        types?: string;
        page?: number;
        recordsPerPage?: number;
      },
      call,
    ): UsageHistory {
      const { page = 1, recordsPerPage = 10 } = args;
      const from = args.startDate ? new Date(args.startDate) : new Date(0);
      const until = args.endDate ? new Date(args.endDate) : new Date();
      // '2' gives 'SMS'. A missing value, or one that usageTypes doesn't list, gives undefined,
      // and the filter below then lets entries of every type pass.
      const type = usageTypes[args.types ?? ''];
      const line = ownLine(call, args.msisdn);
      const found = usageOf(line, appLanguage(call.world, line.country)).filter(
        (entry) =>
          (!type || entry.type === type) && new Date(entry.date) >= from && new Date(entry.date) <= until,
      );
      // Pages count from 1. With 23 entries found and 10 per page there are 3 pages, and page 3 is
      // slice(20, 30), the last 3 entries. A page past the end has empty data but the same totals;
      // nothing found means 0 pages.
      return {
        totalPages: Math.ceil(found.length / recordsPerPage),
        totalRecords: found.length,
        data: found.slice((page - 1) * recordsPerPage, page * recordsPerPage),
      };
    },
    analyticsFAQUserFeedback({ feedbackDto }: { feedbackDto: AnalyticsFAQUserFeedbackDto }, { world }) {
      world.part<AnalyticsFAQUserFeedbackDto[]>('feedback', () => []).push(feedbackDto);
      return { recorded: true };
    },
  },
};
