import {type FormRules, ruleHolds} from '@/kits/serverForm';

/**
 * The last rule that can be told decides whether a field shows; one that demands it decides at once. A
 * rule can't be told while the field that it reads is empty.
 */
export const listingFormRules: FormRules = (field, form) => {
  let isShown = form.hasError(field.key);
  for (const rule of field.dependencies ?? []) {
    const decides = ['MANDATORY', 'VISIBILITY'].includes(rule.dependency_type);
    if (!decides || !form.valuesOf(rule.depends_on)?.length) continue;
    isShown = !!ruleHolds(rule, form);
    if (isShown && rule.dependency_type === 'MANDATORY') {
      return {is_mandatory: true, is_hidden: false};
    }
  }
  return {is_mandatory: false, is_hidden: !isShown};
};
