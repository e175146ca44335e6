/*
 * Checks how a question's dependency rules settle whether it is hidden, optional or mandatory.
 * Each case supplies only the members that matter, and the rules run against a stub form in which
 * the one deciding answer is fixed.
 */
import {type FieldDependency, type SchemaField} from '@/kits/serverForm';
import {questionRules} from './questionRules';

/**
 * Leaving out the last argument keeps constraint_positive undefined, which doesn't count as a
 * demand, since questionRules wants exactly true.
 */
const rule = (
  dependency_type: FieldDependency['dependency_type'],
  value: string,
  constraint_positive?: boolean,
): FieldDependency => ({
  depends_on: 'role',
  dependency_type,
  dependency_values: [value],
  constraint_positive,
});

type Case = [what: string, Partial<SchemaField>, 'hidden' | 'optional' | 'mandatory'];

// The deciding question says "OWNER".
const cases: Case[] = [
  ['no rule holds', {dependencies: [rule('VISIBILITY', 'SELLER', true)]}, 'hidden'],
  [
    'no rule holds, but the server asks anyway',
    {dependencies: [rule('VISIBILITY', 'SELLER', true)], is_mandatory: true},
    'mandatory',
  ],
  [
    'a rule shows it',
    {dependencies: [rule('VISIBILITY', 'OWNER', true)], is_mandatory: true},
    'optional',
  ],
  ['a rule hides it', {dependencies: [rule('VISIBILITY', 'OWNER', false)]}, 'hidden'],
  [
    'one rule hides it and another demands it',
    {dependencies: [rule('VISIBILITY', 'OWNER', false), rule('MANDATORY', 'OWNER', true)]},
    'mandatory',
  ],
  ['a rule demands nothing', {dependencies: [rule('MANDATORY', 'OWNER')]}, 'hidden'],
];

test.each(cases)('a question when %s', (_what, members, expected) => {
  const question: SchemaField = {key: 'certificate', type: 'TEXTFIELD', ...members};
  const {is_hidden, is_mandatory} = {
    ...question,
    ...questionRules(question, {
      // Only "role" has an answer. With hasError false, a question whose holding rules say nothing
      // on visibility and demand nothing stays hidden.
      valuesOf: key => (key === 'role' ? [{value: 'OWNER'}] : []),
      hasError: () => false,
    }),
  };
  // Hidden is tested first, as it outweighs mandatory. When no rule holds, the result carries
  // is_hidden alone, so is_mandatory comes from the question itself: the second case gives false
  // and true, hence "mandatory".
  expect(is_hidden ? 'hidden' : is_mandatory ? 'mandatory' : 'optional').toBe(expected);
});
