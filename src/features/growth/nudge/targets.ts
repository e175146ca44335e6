export const nudgeTargets = {
  load: 'Payment Nudge',
  explorePlans: 'Tofu nudge explore now',
  remindLater: 'Nudge remind later',
  completePayment: 'Complete payment explore now',
} as const;
