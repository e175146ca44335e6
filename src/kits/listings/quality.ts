import {ISSUE_STATUS} from '@/ui/display';
import {OvColors} from '@/ui/theme';

interface QualityGrade {
  badge: ISSUE_STATUS;
  color: string;
  lightColor: string;
}

/** The grades of a listing's quality, the worst first. */
export const LQS_GRADES: Readonly<Record<string, QualityGrade | undefined>> = {
  Bad: {badge: ISSUE_STATUS.FAILURE, color: OvColors.Red8, lightColor: '#f9cccc'},
  Average: {badge: ISSUE_STATUS.WARN, color: OvColors.Orange, lightColor: '#f7f1d2'},
  Good: {badge: ISSUE_STATUS.INFO, color: OvColors.AquaDark, lightColor: OvColors.BlueLight},
  Excellent: {badge: ISSUE_STATUS.SUCCESS, color: OvColors.Green5, lightColor: '#bccfbc'},
};
