import {type RequestError} from '@/runtime/net';
import {isRecord} from '@/runtime/util';

/** Each is sent, empty or not, with lists and records of its own. */
const checks = [
  'systemValidationErrors',
  'manualValidationErrors',
  'catalogErrors',
  'listingErrors',
];

const holdsAny = (findings: unknown): boolean =>
  isRecord(findings) || Array.isArray(findings)
    ? Object.values(findings).some(holdsAny)
    : findings != null && findings !== '';

/** Whether a draft was refused for something that the seller can mend in its form. */
export const hasClientErrors = ({errorDetails}: RequestError): boolean =>
  isRecord(errorDetails) && checks.some(name => holdsAny(errorDetails[name]));
