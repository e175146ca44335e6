import {type FormRules, ruleHolds} from '@/kits/serverForm';
import {validateField} from '@/ui/forms';

/**
 * A question that depends on others shows while one of its rules holds, in which case the rules decide
 * whether it must be answered, or while the server asks for it anyway.
 */
export const questionRules: FormRules = (question, form) => {
  const rules = (question.dependencies ?? []).filter(rule => ruleHolds(rule, form));
  if (!rules.length) return {is_hidden: !question.is_mandatory};

  const demands = rules.some(
    ({dependency_type, constraint_positive}) =>
      dependency_type === 'MANDATORY' && constraint_positive === true,
  );
  if (!demands) {
    const visibility = rules.findLast(({dependency_type}) => dependency_type === 'VISIBILITY');
    const isShown = visibility ? visibility.constraint_positive : form.hasError(question.key);
    return {is_mandatory: false, is_hidden: !isShown};
  }
  const demanded = {...question, is_mandatory: true, is_hidden: false};
  // Said at once, so that the seller sees what the last answer has led to.
  const errors = validateField(form.valuesOf(question.key), demanded) ?? question.errors;
  return {...demanded, errors};
};
