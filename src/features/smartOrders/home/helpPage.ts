const answers: [question: string, ...answer: string[]][] = [
  [
    'What is the warehouse programme?',
    'The marketplace’s own people pack your orders in your warehouse and hand them over to the logistics partners. Orders that leave this way are called smart orders.',
  ],
  [
    'How does this feature work?',
    'You see every smart order and the stage that it has reached. You cannot process orders here: the people in the warehouse do that.',
  ],
  [
    'What can I do here?',
    '- Switch between your warehouses.',
    '- See upcoming orders, and alerts that help you avoid cancellations.',
    '- Follow orders while they are pending, open and ready for handover.',
    '- View and download picklists, and the manifests of the logistics partners.',
  ],
  ['What does “Urgent Pending” mean?', 'No picklist has been made for these orders yet.'],
  [
    'What does “Open” mean?',
    'A picklist has been made, and the orders are not marked ready for dispatch yet.',
    '- Pending: not scanned for a label yet.',
    '- Sidelined: scanned, and waiting for the label.',
    '- Label Ready: the label has been made.',
  ],
  [
    'What does “Ready For Handover” mean?',
    'The orders are marked ready for dispatch. A partner picks them up for the first time, or once more after a pickup that failed.',
  ],
];

/** Lines that begin with a dash make a list. */
function paragraphs(lines: string[]): string {
  const points = lines.filter(line => line.startsWith('- '));
  const texts = lines.filter(line => !line.startsWith('- '));
  const list = points.map(point => `<li>${point.slice(2)}</li>`).join('');
  return texts.map(text => `<p>${text}</p>`).join('') + (list && `<ul>${list}</ul>`);
}

const sections = answers.map(
  ([question, ...lines]) => `<p class="question">${question}</p>${paragraphs(lines)}`,
);

/** What smart orders are, and what their stages mean. */
export const helpPage = `<!doctype html>
<html lang="en">
  <head>
    <meta name="viewport" content="width=device-width, initial-scale=1">
    <style>
      body { margin: 16px; font: 15px/1.5 sans-serif; color: #3d464d; }
      hr { border: 0; border-top: 1px solid #eee; }
      .question { font-weight: bold; }
    </style>
  </head>
  <body>${sections.join('<hr>')}</body>
</html>`;
