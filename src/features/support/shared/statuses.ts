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
  /** The group that a ticket of this status stands in. */
  bucket?: string;
}

/** How far a single ticket is. */
const SUPPORT_ISSUE_STATUS: Readonly<Record<string, IssueStatus | undefined>> = {
  SELLER_ACTION_PENDING: {label: 'Pending with Seller', tone: 'amber', bucket: 'PENDING_WITH_ME'},
  OPEN: {label: 'Open', tone: 'grey', bucket: 'PENDING_WITH_ORVANTA'},
  OV_ACTION_PENDING: {
    label: 'Pending with Orvanta',
    tone: 'grey',
    bucket: 'PENDING_WITH_ORVANTA',
  },
  PENDING_SYSTEM_UPDATE: {
    label: 'Correction initiated- System update in progress',
    tone: 'green',
    bucket: 'PENDING_WITH_ORVANTA',
  },
  CLAIM_PROCESSING: {label: 'Claim Processing', tone: 'grey', bucket: 'PENDING_WITH_ORVANTA'},
  RESOLVED: {label: 'Resolved', tone: 'green', bucket: 'RESOLVED'},
  CLAIM_APPROVED: {label: 'Claim Approved', tone: 'green', bucket: 'RESOLVED'},
  CLAIM_REJECTED: {label: 'Claim Rejected', tone: 'red', bucket: 'RESOLVED'},
  SETTLED: {label: 'Settled', tone: 'green', bucket: 'RESOLVED'},
  AUTO_RESOLVED: {label: 'Auto Resolved', tone: 'green', bucket: 'RESOLVED'},
  // The app's own: the seller has answered since the list was loaded.
  SELLER_REPLIED: {label: 'Replied', tone: 'green'},
};

/** A status that the app doesn't know yet is shown as the server wrote it. */
export const getTicketBadgeValue = (status: string): string =>
  SUPPORT_ISSUE_STATUS[status]?.label ?? status;

export const getTicketBadgeTone = (status: string) => {
  const tone = SUPPORT_ISSUE_STATUS[status]?.tone;
  return tone && tones[tone];
};
