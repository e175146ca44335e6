const options = (...statements: string[]) =>
  statements.map((statement, index) => ({id: index + 1, statement}));

const stars = options('1', '2', '3', '4', '5');

const ask = (
  sequence: number,
  statement: string,
  optionType: 'STAR' | 'BUTTON' | 'TEXT',
  answers: {id: number; statement: string}[] = [],
  optional = false,
) => ({
  sequence,
  optional,
  question: {
    id: 900 + sequence,
    statement,
    answerType: optionType === 'TEXT' ? 'TEXT' : 'SINGLE',
    optionType,
    options: answers.map(({id, statement}) => ({id: sequence * 10 + id, statement})),
  },
});

/** How a seller found the answer to a ticket. */
export const questionnaire = {
  id: 'QN12',
  questionMappings: [
    ask(4, 'What could we do better?', 'TEXT', [], true),
    ask(1, 'How satisfied are you with the help you got?', 'STAR', stars),
    ask(3, 'Was your issue solved?', 'BUTTON', options('Yes', 'No')),
    ask(2, 'How quick were we?', 'STAR', stars),
  ],
};
