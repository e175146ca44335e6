const entry = (question: string, answer: string) =>
  `<p class="question"><b>${question}</b></p>${answer}`;

const section = (id: string, title: string, content: string) =>
  `<h3 id="${id}" class="title"><b>${title}</b></h3>${content}`;

const list = (...items: string[]) => `<ul>${items.map(item => `<li>${item}</li>`).join('')}</ul>`;

const link = (section: string, text: string) => `<a href="#${section}">${text}</a>`;

/** What sellers ask about approvals. It is part of the app, so that it can be read anywhere. */
export const approvalsGuide = `<!doctype html>
<html>
  <head>
    <meta name="viewport" content="width=device-width, initial-scale=1.0">
    <style>
      html {scroll-behavior: smooth}
      body {margin: 0; font: 400 14px/20px sans-serif; color: #3D464D}
      .content {padding: 12px}
      .question {margin-bottom: 12px}
      .title, a {color: #2A55E5}
    </style>
  </head>
  <body>
    <div class="content">
      ${entry(
        'Do I need a brand approval to sell on Orvanta?',
        '<p>For a brand that its owner has registered, yes. Your own brand, and products without one, need none unless the category asks for it.</p>',
      )}
      ${entry(
        'What are the stages of an approval?',
        `<p>There are two:</p>${list(
          '<b>Vertical approval.</b> Some categories, such as food, are open only to sellers who hold a licence.',
          '<b>Brand approval.</b> You show that the brand is yours, or that its owner lets you sell it.',
        )}`,
      )}
      ${entry(
        'Where do I find the documents that I need?',
        `<p>The application lists them when you choose the brand and the category. These are asked for most often:</p>${list(
          link('trademark_certificate_question', 'Trademark certificate'),
          link('brand_authorization_letter', 'Brand authorization letter'),
          link('invoice_questions', 'Procurement invoice'),
          link('fssai_bis_question', 'FSSAI licence or BIS certificate'),
          'The logo of the brand',
        )}`,
      )}
      ${entry(
        'How long does it take?',
        '<p>Usually three working days. The status of your request shows how far it is.</p>',
      )}
      ${entry(
        'What can I do when a request is disapproved?',
        '<p>Open the request: the reason stands beside the answer that it is about. Correct it, and apply again.</p>',
      )}
      ${section(
        'trademark_certificate_question',
        'TradeMark Certificate Questions',
        `<h4>What is a trademark?</h4><p>A name, a sign or a logo that tells the products of one company from those of others.</p>
        <h4>What is the certificate?</h4><p>The paper by which the trademark office confirms who owns the trademark, and for which kinds of products.</p>
        <h4>Why do I need it?</h4><p>It protects the owner of a brand, and buyers from copies.</p>
        <h4>What if I have none?</h4>${list(
          'Send the application for the trademark, with its number.',
          `Or ask the owner of the brand for a ${link('brand_authorization_letter', 'letter')}.`,
        )}`,
      )}
      ${section(
        'brand_authorization_letter',
        'Brand Authorization Letter',
        `<h4>What is it?</h4><p>A letter in which the owner of a brand lets you sell it.</p>
        <h4>What must it say?</h4>${list(
          'Your name, as it is on your GST certificate',
          'The brand, and the products that you may sell',
          'How long the permission holds',
          'The signature and the stamp of the owner',
        )}`,
      )}
      ${section(
        'invoice_questions',
        'Invoice',
        `<p><b>What must a procurement invoice say?</b></p>${list(
          'The brand and the products',
          'The names and GST numbers of the buyer and the seller',
          'A date within the last six months',
          'For electronics, at least ten pieces of the brand',
        )}`,
      )}
      ${section(
        'fssai_bis_question',
        'FSSAI and BIS',
        `<h4>When do I need a BIS certificate?</h4><p>For products that must meet an Indian Standard, such as toys, helmets and many electronics.</p>
        <h4>When do I need an FSSAI licence?</h4><p>For everything that is eaten or drunk, and for food supplements.</p>
        <p>More on the pages of the <a target="_blank" href="https://www.bis.gov.in">Bureau of Indian Standards</a> and of the <a target="_blank" href="https://www.fssai.gov.in">Food Safety and Standards Authority of India</a>.</p>`,
      )}
    </div>
  </body>
</html>`;
