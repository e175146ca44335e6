/** The groups in which a seller finds the tickets, as the server names them. */
export const SUPPORT_TICKET_STATUS: Readonly<Record<string, string | undefined>> = {
  PENDING_WITH_ME: 'Pending with me',
  PENDING_WITH_ORVANTA: 'Pending with Orvanta',
  RESOLVED: 'Resolved / Closed',
  ALL: 'All tickets',
};

export const tones = {
  amber: {backgroundColor: '#FDF4E4', borderColor: '#FADDAB'},
  grey: {backgroundColor: '#FAFBFC', borderColor: '#DCDDDD'},
  green: {backgroundColor: 'rgb(229,245,237)', borderColor: '#ACDFC8'},
  red: {backgroundColor: 'rgb(255,236,235)', borderColor: '#FFCFCE'},
};

interface IssueStatus {
  label: string;
  tone: keyof typeof tones;
}

/** How far a single ticket is. */
const SUPPORT_ISSUE_STATUS: Readonly<Record<string, IssueStatus | undefined>> = {
  SELLER_ACTION_PENDING: {label: 'Pending with Seller', tone: 'amber'},
  OPEN: {label: 'Open', tone: 'grey'},
  OV_ACTION_PENDING: {
    label: 'Pending with Orvanta',
    tone: 'grey',
  },
  PENDING_SYSTEM_UPDATE: {
    label: 'Correction initiated- System update in progress',
    tone: 'green',
  },
  CLAIM_PROCESSING: {label: 'Claim Processing', tone: 'grey'},
  RESOLVED: {label: 'Resolved', tone: 'green'},
  CLAIM_APPROVED: {label: 'Claim Approved', tone: 'green'},
  CLAIM_REJECTED: {label: 'Claim Rejected', tone: 'red'},
  SETTLED: {label: 'Settled', tone: 'green'},
  AUTO_RESOLVED: {label: 'Auto Resolved', tone: 'green'},
  /** Not the server's: a ticket that the seller has just answered. */
  SELLER_REPLIED: {label: 'Replied', tone: 'green'},
};

/** A status that the app doesn't know yet is shown as the server wrote it. */
export const getTicketBadgeValue = (status: string): string =>
  SUPPORT_ISSUE_STATUS[status]?.label ?? status;

export const getTicketBadgeTone = (status: string) => {
  const tone = SUPPORT_ISSUE_STATUS[status]?.tone;
  return tone && tones[tone];
};
