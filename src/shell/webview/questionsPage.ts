/** A help page made of questions and answers, which needs no connection. Answers may hold HTML. */
export const questionsPage = (
  lead: string,
  blocks: readonly [question: string, answer: string][],
) =>
  `<!doctype html>
<html lang="en">
  <head>
    <meta charset="utf-8" />
    <meta name="viewport" content="width=device-width, initial-scale=1" />
    <style>
      html { scroll-behavior: smooth; }
      body { margin: 0; padding: 8px; font: 14px/20px Calibri, sans-serif; color: #3d464d; }
      section { margin: 16px; }
      h2 { margin: 0 0 8px; font-size: 14px; font-weight: 600; white-space: pre-wrap; }
      p, ol, ul { margin: 0; }
      hr { border: 0; border-top: 1px solid #eee; }
    </style>
  </head>
  <body>
    <section><p>${lead}</p></section>
    ${blocks.map(([question, answer]) => `<section><h2>${question}</h2><div>${answer}</div></section>`).join('<hr />')}
  </body>
</html>`;
