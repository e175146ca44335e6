import {act, fireEvent, screen, waitFor} from '@testing-library/react-native';
import {Alert} from 'react-native';
import {fireGestureHandler, getByGestureTestId} from 'react-native-gesture-handler/jest-utils';
import {moment} from '@test/moment';
import {openMarketplace} from '@test/openMarketplace';
import {goTo, openRoute} from '@test/renderFeature';
import {pickPhotos} from '@/platform/photoPicker';
import {cropPicture} from '@/platform/pictureEditor';
import {Sandbox, sizeOfFile} from '@/platform/pictureFolder';
import {upload} from '@/platform/uploads';
import {type ListingsScreens} from '@/routes';
import {appLink, navigationRef, openURL} from '@/runtime/links';
import {ftueStorage} from '@/ui/tutorial';
import {createDraft, type DraftPayload} from './requests';

const mayTakeLong = {timeout: 15_000};

const CHECK_ERRORS = 'Please check the errors in the form';
const CREATE = '/listings/draft/product-create';
const SAVE = '/listings/details';

const newProduct = {mode: 'CREATE', vertical: 'lunch_box', brand: 'Milton', context: 'ORVANTA'};

async function openDraft(params: ListingsScreens['Draft'] = newProduct as never) {
  await ftueStorage.completeFTUE('image-helper');
  const marketplace = await openMarketplace('demo');
  const open = (other = params) => goTo('Listings', {screen: 'Draft', params: other});
  const show = async () => {
    await openRoute('Listings');
    await open();
  };
  /** The calls to the end of a path, with what was sent. */
  const sent = (path: string) =>
    marketplace.calls
      .filter(call => call.method !== 'GET' && call.path.includes(path))
      .map(({query, text}) => ({query, body: JSON.parse(text || '{}') as DraftPayload}));
  return {...marketplace, open, show, sent};
}

const type = (text: string, label: string) =>
  fireEvent.changeText(screen.getByLabelText(label), text);

const choose = async (option: string, field: string) => {
  fireEvent.press(screen.getByLabelText(`${field}, -- Select --`));
  const chosen = await screen.findByText(option);
  await act(async () => fireEvent.press(chosen));
};

const press = (name: string) =>
  act(async () => fireEvent.press(screen.getByRole('button', {name})));

async function fillIn(price: string) {
  await screen.findByLabelText('Product name', {}, mayTakeLong);
  type('Office Lunch Box', 'Product name');
  await choose('Blue', 'Colour');
  type('0.4', 'Net weight');
  type('LB-1', 'Your SKU');
  type('899', 'MRP');
  type(price, 'Your selling price');
  type('39241090', 'HSN');
}

/** What the server says to the next photo; 0: the network is gone. */
const answerUpload = ({status, body}: {status: number; body?: object}) =>
  jest
    .mocked(upload)
    .mockImplementationOnce(async () => ({status, headers: {}, body: JSON.stringify(body) ?? ''}));

async function addPhoto() {
  const photo = {uri: 'file:///picked.jpg', name: 'picked.jpg', size: 9, type: 'image/jpeg'};
  jest.mocked(pickPhotos).mockResolvedValueOnce([photo]);
  fireEvent.press(screen.getByText('UPLOAD PHOTO'));
  fireEvent.press(await screen.findByLabelText('Gallery', {}, mayTakeLong));
  const area = await screen.findByTestId('crop area');
  fireEvent(area, 'layout', {nativeEvent: {layout: {width: 300, height: 400}}});
}

const dataOf = ({attributes_response}: DraftPayload, key: string) =>
  attributes_response.find(answer => answer.key === key)?.data;

test('a draft that can not be opened is made once, and asked for again', async () => {
  const {next, open, show, sent, calls} = await openDraft();
  next({path: CREATE, status: 403, body: {message: 'This brand needs an approval'}});
  next({path: '/listings/draft/metadata', status: 500});
  await show();
  await screen.findByText('This brand needs an approval', {}, mayTakeLong);
  fireEvent.press(await screen.findByText('RETRY', {}, mayTakeLong));
  await waitFor(() => expect(sent(CREATE)).toHaveLength(2));
  fireEvent.press(await screen.findByText('RETRY', {}, mayTakeLong));
  await screen.findByLabelText('Product name', {}, mayTakeLong);
  expect(sent(CREATE)).toHaveLength(2);
  expect(calls.filter(({path}) => /listings\/draft\/DR/.test(path))).toHaveLength(1);

  // A look back at the brand, and here again: the same draft, until something is saved in it.
  const again = async () => {
    await act(async () => navigationRef.goBack());
    await open();
    await screen.findByLabelText('Product name', {}, mayTakeLong);
  };
  await again();
  expect(sent(CREATE)).toHaveLength(2);
  await press('SAVE');
  await screen.findByText('Changes Saved Successfully');
  await again();
  expect(sent(CREATE)).toHaveLength(3);
});

test('a draft that was deleted elsewhere says so, and leads to the others', async () => {
  const {show} = await openDraft({mode: 'EDIT', id: 'gone'});
  await show();
  await screen.findByText('This draft is no longer there.', {}, mayTakeLong);
  await press('VIEW LISTINGS IN PROGRESS');
  const home = {name: 'ListingsSummary', params: {tab: 'OFF_STORE'}};
  await waitFor(() => expect(navigationRef.getCurrentRoute()).toMatchObject(home));
});

test('a second start goes on with the draft of the first, but for another marketplace', async () => {
  const {next, open, show, sent} = await openDraft();
  const made = moment();
  next({path: CREATE, after: made.comes});
  await show();
  await waitFor(() => expect(sent(CREATE)).toHaveLength(1));
  await act(async () => navigationRef.goBack());
  await open();
  await act(async () => made.come());
  await screen.findByLabelText('Product name', {}, mayTakeLong);
  expect(sent(CREATE)).toHaveLength(1);

  await act(async () => navigationRef.goBack());
  await open({...newProduct, mode: 'CREATE', context: 'KINNABO'});
  await screen.findByLabelText('Product name', {}, mayTakeLong);
  expect(sent(CREATE)).toHaveLength(2);
});

test('a change whose first answer got lost is found on whichever marketplace it is sold', async () => {
  const {next, calls} = await openMarketplace('demo');
  const change = {osn: 'LNBA7KQ2MZX4', skuID: 'LB-3T'};
  next({path: 'product-edit', lose: 'answer'});
  const onKinnabo = [{key: 'DR7', skuId: change.skuID}];
  [[], onKinnabo].forEach(data => next({path: 'product-requests/search', body: {data}}));
  next({
    path: 'draft/DR7',
    body: {draft_id: 'DR7', draft_state: 'DRAFT', server_data: {version: 1}},
  });
  expect(await createDraft(change)).toMatchObject({data: {draft_id: 'DR7'}});
  const searched = calls.filter(({path}) => path.endsWith('product-requests/search'));
  expect(searched.map(({query}) => query.marketplace)).toEqual(['ORVANTA', 'KINNABO']);
});

test('a link makes no draft before the seller begins it', async () => {
  const {sent} = await openDraft();
  await openRoute('Listings');
  const {vertical, brand} = newProduct;
  await act(async () => openURL(appLink('listings/draft', {mode: 'CREATE', vertical, brand})));
  await screen.findByText('Begin a draft?');
  expect(sent(CREATE)).toEqual([]);
  await press('BEGIN');
  await screen.findByLabelText('Product name', {}, mayTakeLong);
  expect(sent(CREATE)).toHaveLength(1);
});

test('what the server refuses is marked; mended, it is sent once in its newest version', async () => {
  const {show, sent} = await openDraft();
  await show();
  await fillIn('999');
  await press('SAVE');
  await screen.findByText(CHECK_ERRORS);
  expect(await screen.findAllByText('The price is above the MRP')).toHaveLength(1);
  expect(screen.getByRole('tab', {name: /Price and Parcel/})).toHaveTextContent(/1$/);
  // The server holds the packages as an empty list by now.
  screen.getByLabelText('Length');

  type('399', 'Your selling price');
  await press('SEND TO QC');
  await screen.findByText('The front view is missing');
  await screen.findByText(CHECK_ERRORS);

  await addPhoto();
  answerUpload({status: 200, body: {url: 'https://photos.test/front.jpg'}});
  fireEvent.press(screen.getByLabelText('Send'));
  await screen.findByText('REPLACE PHOTO');
  // Another tap comes before the first is answered.
  const send = screen.getByRole('button', {name: 'SEND TO QC'});
  await act(async () => [1, 2].forEach(() => fireEvent.press(send)));
  await waitFor(() => expect(navigationRef.getCurrentRoute()?.name).toBe('DraftCreateSuccess'));
  const [, accepted, ...more] = sent('send-to-qc');
  expect(more).toEqual([]);
  expect(accepted.query).toEqual({brand: 'Milton'});
  expect(accepted.body.server_data).toEqual({vertical: 'lunch_box', version: '4'});
  expect(accepted.body).toMatchObject({ignore_warnings: false, single_attribute_update: false});
  expect(dataOf(accepted.body, 'colour')).toEqual([{value: 'BLUE'}]);
  expect(dataOf(accepted.body, 'description')).toEqual([{value: ''}]);
  expect(dataOf(accepted.body, 'packages')).toEqual([{value: '[]'}]);
  expect(accepted.body.attributes_response.at(-1)).toEqual({
    key: 'images',
    server_data: {source_key: 'images', source: 'CATALOG'},
    data: [{value: '0', preview_url: 'https://photos.test/front.jpg'}],
  });

  await act(async () => navigationRef.goBack());
  await screen.findByText('Cannot edit draft');
});

test('nothing is sent to the check while its newest version is unknown', async () => {
  const {next, show, sent} = await openDraft();
  await show();
  await fillIn('399');
  const newest = moment();
  next({path: SAVE, body: {message: 'Saved'}, after: newest.comes});
  await press('SEND TO QC');
  const [{query}] = sent(SAVE);
  next({path: `/listings/draft/${query.draft_id}`, status: 500});
  await act(async () => newest.come());
  await screen.findByText('Something went wrong');
  expect(sent('send-to-qc')).toEqual([]);
  expect(screen.getByLabelText('Product name')).toHaveDisplayValue('Office Lunch Box');
});

test('a refusal of a draft that has failed the check before is none the less one', async () => {
  const {next, show} = await openDraft({mode: 'EDIT', id: 'DRS11002'});
  next({path: 'send-to-qc/DRS11002', status: 400, body: {message: 'Too many drafts today'}});
  await show();
  await screen.findByLabelText('Product name', {}, mayTakeLong);
  // The newest version is read before it is sent, and what is wrong with it afterwards.
  next({path: '/listings/draft/DRS11002'});
  next({path: '/listings/draft/DRS11002', delay: 20_000});
  await press('SEND TO QC');
  await screen.findByText('Too many drafts today');
  // Nobody waits for that.
  type('Steel Bottle', 'Product name');
  expect(navigationRef.getCurrentRoute()?.name).toBe('Draft');
});

test('a draft that is sent late calls nobody back from where a notification has led', async () => {
  const {next, open, sent} = await openDraft({mode: 'EDIT', id: 'DRS11002'});
  await openRoute('Listings', undefined, ['Notifications']);
  await open();
  await screen.findByLabelText('Product name', {}, mayTakeLong);
  const answered = moment();
  next({path: 'send-to-qc/DRS11002', body: {}, after: answered.comes});
  await press('SEND TO QC');
  await waitFor(() => expect(sent('send-to-qc')).toHaveLength(1));
  await goTo('Notifications', {screen: 'Settings'});
  await act(async () => answered.come());
  await screen.findByText('Listing sent to QC successfully');
  expect(navigationRef.getCurrentRoute()?.name).toBe('Settings');
});

test('the way out asks about changes; a draft with errors is kept, too', async () => {
  const {next, show, sent} = await openDraft();
  await show();
  await fillIn('999');
  // The server has read it, and kept nothing of it.
  next({path: SAVE, body: {errors: [{message: 'Too dear'}]}});
  await press('SAVE');
  await screen.findByText(CHECK_ERRORS);
  next({path: SAVE, status: 500, body: {message: 'Not now'}});
  fireEvent.press(screen.getByLabelText('Back-Icon'));
  await press('SAVE AND EXIT');
  await screen.findByText('Not now. Your changes stay on this phone: please save them again.');
  await waitFor(() => expect(navigationRef.getCurrentRoute()?.name).toBe('ListingsSummary'));

  const [{query}] = sent(SAVE);
  const draft = {mode: 'EDIT', id: query.draft_id} as const;
  await goTo('Listings', {screen: 'Draft', params: draft});
  await screen.findByDisplayValue('999', {}, mayTakeLong);
  await act(async () => openURL(appLink('listings')));
  await press('SAVE AND EXIT');
  await waitFor(() => expect(navigationRef.getCurrentRoute()?.name).toBe('ListingsSummary'));
  const [, {body}] = sent(SAVE);
  expect(dataOf(body, 'selling_price')).toEqual([{value: '999', qualifier: 'INR'}]);

  await goTo('Listings', {screen: 'Draft', params: draft});
  await screen.findByDisplayValue('Office Lunch Box', {}, mayTakeLong);
  expect(screen.getByText('Blue')).toBeOnTheScreen();
});

test('what was typed outlives the app, until the seller saves it or gives it up', async () => {
  const {next, show, open} = await openDraft({mode: 'EDIT', id: 'DRS11001'});
  await show();
  const field = await screen.findByLabelText('Product name', {}, mayTakeLong);
  const saved = field.props.value as string;
  type('Typed', 'Product name');
  next({path: SAVE, lose: 'call'});
  await press('Back-Icon');
  await press('SAVE AND EXIT');
  await screen.findByText(/^No answer came/);
  await waitFor(() => expect(navigationRef.getCurrentRoute()?.name).toBe('ListingsSummary'));

  // Without its form there is nothing to ask about.
  next({path: '/listings/draft/DRS11001', status: 500});
  await open();
  await screen.findByText('RETRY', {}, mayTakeLong);
  await press('Back-Icon');
  await waitFor(() => expect(navigationRef.getCurrentRoute()?.name).toBe('ListingsSummary'));

  await open();
  await screen.findByDisplayValue('Typed', {}, mayTakeLong);
  await act(async () => openURL(appLink('listings')));
  fireEvent.press(await screen.findByText('DISCARD'));
  await waitFor(() => expect(navigationRef.getCurrentRoute()?.name).toBe('ListingsSummary'));

  await open();
  await screen.findByDisplayValue(saved, {}, mayTakeLong);
  type('Typed', 'Product name');
  type(saved, 'Product name');
  await press('Back-Icon');
  expect(screen.queryByText('DISCARD')).not.toBeOnTheScreen();
});

test('what is typed while a draft is being saved outlives the app, too', async () => {
  const {next, show, sent} = await openDraft({mode: 'EDIT', id: 'DRS11001'});
  await show();
  await screen.findByLabelText('Product name', {}, mayTakeLong);
  type('First', 'Product name');
  const saved = moment();
  next({path: SAVE, body: {message: 'Saved'}, after: saved.comes});
  await press('SAVE');
  await waitFor(() => expect(sent(SAVE)).toHaveLength(1));
  type('Second', 'Product name');
  await act(async () => saved.come());
  await screen.findByText('Changes Saved Successfully');
  screen.unmount();
  await show();
  await screen.findByDisplayValue('Second', {}, mayTakeLong);

  // Nothing is left to ask about.
  await press('SAVE');
  await waitFor(() => expect(sent(SAVE)).toHaveLength(2));
  await screen.findByText('Changes Saved Successfully');
  await press('Back-Icon');
  await waitFor(() => expect(navigationRef.getCurrentRoute()?.name).toBe('ListingsSummary'));
});

test('after a save, also a refused one, nobody waits for the form to come anew', async () => {
  const {next, show, sent} = await openDraft({mode: 'EDIT', id: 'DRS11002'});
  await show();
  await screen.findByLabelText('Product name', {}, mayTakeLong);
  const renewed = moment();
  next({path: 'GET /listings/draft/DRS11002', after: renewed.comes, times: 9});
  const saves = async (name: string, answer: object, words: string) => {
    type(name, 'Product name');
    next({path: SAVE, ...answer});
    await press('SAVE');
    await screen.findByText(words);
  };
  await saves('First', {body: {message: 'Saved'}}, 'Changes Saved Successfully');
  await saves('Second', {status: 400, body: {message: 'Not now'}}, 'Not now');
  type('Third', 'Product name');
  await press('SEND TO QC');
  await waitFor(() => expect(sent(SAVE)).toHaveLength(3));
  await act(async () => renewed.come());
  await waitFor(() => expect(sent('send-to-qc')).toHaveLength(1));
  const [{body}] = sent('send-to-qc');
  expect(JSON.stringify(body)).toContain('Third');
});

test('a change to a product on sale goes its own ways, with ids that hold anything', async () => {
  const {next, show, sent, calls} = await openDraft({
    mode: 'EDIT_OSN',
    osn: 'OSN 1&2',
    skuID: 'SKU#1',
    context: 'KINNABO',
  });
  const rows = [{id: {value: 7}, length: {value: '20', qualifier: 'cm'}}];
  const parts = {
    key: 'parts',
    type: 'ENTITY',
    title: 'Part',
    entity_definition: [{key: 'lid', type: 'TEXTFIELD', title: 'Lid'}],
    default_value: [{value: '[{"lid":{"value":"Steel"}}]'}],
  };
  const schema = {
    draft_id: 'D/1',
    draft_state: 'DRAFT',
    brand: 'A&B',
    osn: 'OSN 1&2',
    server_data: {vertical: 'mug', version: 5},
    attributes: {
      MANDATORY_CATALOG_ATTRIBUTES: [
        {key: 'size', type: 'ENTITY', title: 'Size', default_value: [{value: rows}]},
        parts,
        {type: 'LABEL', title: 'Looks', default_value: []},
        {key: 'colour', type: 'OPTIONS', title: 'Colour', allowed_values: {RED: 'Red'}},
        {key: 'old', type: 'HIDDEN', default_value: [{value: 'kept'}]},
      ],
      ADDITIONAL_ATTRIBUTES: [{type: 'LABEL', title: 'More'}],
      // There is no card for them: the listing has its own price.
      LISTING_ATTRIBUTES: [
        {key: 'mrp', type: 'TEXTFIELD', title: 'MRP'},
        {key: 'packages', type: 'ENTITY', title: 'Package', default_value: []},
      ],
      IMAGE_ATTRIBUTES: [{type: 'IMAGE', widget_order: 2, image_value: 'https://photos.test/back'}],
    },
  };
  next({path: '/product/draft/product-edit', body: {draft_id: 'D/1'}});
  next({path: '/product/draft/D%2F1', body: schema, times: 3});
  next({path: '/product/details', body: {message: 'Saved'}});
  next({path: '/product/drafts/send-to-qc/D%2F1', body: {}});
  await show();
  await screen.findByText('Edit Your Listing');
  await screen.findByText('Size', {}, mayTakeLong);
  screen.getByDisplayValue('Steel');
  screen.getByText('Looks');
  await press('SEND TO QC');
  await waitFor(() => expect(sent('send-to-qc')).toHaveLength(1));
  const [{query, body}] = sent('send-to-qc');
  expect(sent('product-edit')[0].body).toEqual({sku_id: 'SKU#1', osn: 'OSN 1&2'});
  expect(query).toEqual({brand: 'A&B', osn: 'OSN 1&2'});
  expect(body.server_data?.version).toBe('5');
  expect(body.attributes_response).toEqual([
    {key: 'size', data: [{value: rows}]},
    {key: 'parts', data: parts.default_value},
    {key: 'old', data: [{value: 'kept'}]},
    {key: 'packages', data: []},
    {
      key: 'images',
      server_data: {source_key: 'images'},
      data: [{value: '2', preview_url: 'https://photos.test/back'}],
    },
  ]);
  expect(calls.some(({path}) => path === '/product/draft/metadata')).toBe(true);
  await waitFor(() =>
    expect(navigationRef.getCurrentRoute()).toMatchObject({
      name: 'OffStoreListing',
      params: {preSelectedFilters: '{"requestType":"EDIT","marketplace":"KINNABO"}'},
    }),
  );
});

describe('a photo', () => {
  async function openEditor() {
    const marketplace = await openDraft();
    await marketplace.show();
    await screen.findByLabelText('Product name', {}, mayTakeLong);
    type('Typed before', 'Product name');
    await addPhoto();
    return marketplace;
  }

  test('is sent as it was turned and cut; what fails is tried again', async () => {
    await openEditor();
    fireEvent.press(screen.getByLabelText('Rotate'));
    fireGestureHandler(getByGestureTestId('top left'), [
      {translationX: 0, translationY: 0},
      {translationX: 30, translationY: 40},
    ]);
    answerUpload({status: 500});
    fireEvent.press(screen.getByLabelText('Send'));
    answerUpload({status: 200, body: {errors: [{message: 'too dark'}]}});
    fireEvent.press(await screen.findByText('RETRY'));
    await screen.findByText('Could not upload Image too dark');
    expect(screen.getByText('UPLOAD PHOTO')).toBeOnTheScreen();
    const [photo, , turns, box] = jest.mocked(cropPicture).mock.lastCall!;
    expect({photo, turns, box}).toMatchObject({photo: {uri: 'file:///picked.jpg'}, turns: 1});
    expect(box.left).toBeGreaterThan(0);
    expect(box.top).toBeGreaterThan(0);
  });

  test('that arrives at another try is told at once, and no failure any more', async () => {
    await openEditor();
    answerUpload({status: 500});
    fireEvent.press(screen.getByLabelText('Send'));
    await screen.findByText('Something went wrong. Please try again');
    answerUpload({status: 200, body: {url: 'https://photos.test/front.jpg'}});
    fireEvent.press(screen.getByLabelText('Send'));
    await screen.findByText(/^Image Uploaded Successfully/, {}, {timeout: 2000});
  });

  test('above the limit is not sent', async () => {
    await openEditor();
    jest.mocked(upload).mockClear();
    jest.mocked(sizeOfFile).mockResolvedValueOnce(15 * 1024 * 1024 + 1);
    fireEvent.press(screen.getByLabelText('Send'));
    await screen.findByText('File size exceeds the maximum limit');
    expect(upload).not.toHaveBeenCalled();
  });

  test('that arrives after the seller has left the editor changes nothing', async () => {
    await openEditor();
    const answer = moment();
    const clearDir = jest.spyOn(Sandbox.prototype, 'clearDir');
    jest.mocked(upload).mockImplementationOnce(async () => {
      await answer.comes;
      return {status: 200, headers: {}, body: '{"url": "https://photos.test/late.jpg"}'};
    });
    fireEvent.press(screen.getByLabelText('Send'));
    await screen.findByLabelText('Sending your photo');
    const question = jest.spyOn(Alert, 'alert').mockImplementation();
    fireEvent.press(screen.getByLabelText('Back-Icon'));
    const [, , answers] = question.mock.lastCall!;
    await act(async () => answers?.find(({text}) => text === 'DISCARD')?.onPress?.());
    await screen.findByText('UPLOAD PHOTO');
    expect(clearDir).not.toHaveBeenCalled();
    await act(async () => answer.come());
    await waitFor(() => expect(clearDir).toHaveBeenCalledTimes(1));
    expect(navigationRef.getCurrentRoute()?.name).toBe('Draft');
    expect(screen.getByText('UPLOAD PHOTO')).toBeOnTheScreen();
    expect(screen.getByLabelText('Product name')).toHaveDisplayValue('Typed before');
  });
});

test('a save whose answer can not be read is told as a failure, and leaves the way out', async () => {
  const {next, show} = await openDraft();
  await show();
  await fillIn('499');
  next({path: SAVE, body: null as never});
  await press('SAVE');
  await screen.findByText('Something went wrong');
  await act(async () => navigationRef.goBack());
  await screen.findByText(/^discard$/i);
});

test('a draft that was saved leads back to the list that it was opened from', async () => {
  const {open} = await openDraft({mode: 'EDIT', id: 'DRS11001'});
  const resume = async () => {
    await openRoute('Listings', {screen: 'OffStoreListing'});
    await open();
    await screen.findByLabelText('Product name', {}, mayTakeLong);
  };
  await resume();
  type('A better name', 'Product name');
  screen.unmount();
  await resume();
  type('LB-9', 'Your SKU');
  await press('SAVE');
  await screen.findByText('Changes Saved Successfully');
  await press('Back-Icon');
  expect(navigationRef.getCurrentRoute()?.name).toBe('OffStoreListing');
});

test('what is typed after a draft was saved without an answer outlives the app', async () => {
  const {next, show} = await openDraft({mode: 'EDIT', id: 'DRS11001'});
  await show();
  await screen.findByLabelText('Product name', {}, mayTakeLong);
  type('Office', 'Product name');
  next({path: SAVE, lose: 'answer'});
  next({path: 'GET /listings/draft/DRS11001', lose: 'call', times: 4});
  await press('SAVE');
  await screen.findByText(/^No answer came.*Your changes stay on this phone/, {}, mayTakeLong);
  type('Office Lunch Box', 'Product name');
  await act(() => jest.advanceTimersByTimeAsync(1000));
  screen.unmount();
  await show();
  await screen.findByDisplayValue('Office Lunch Box', {}, mayTakeLong);
});

test('what was taken back after a save is asked about', async () => {
  const {next, show} = await openDraft({mode: 'EDIT', id: 'DRS11002'});
  await show();
  const field = await screen.findByLabelText('Product name', {}, mayTakeLong);
  const first = field.props.value as string;
  type('First', 'Product name');
  next({path: 'GET /listings/draft/DRS11002', lose: 'line', times: 9});
  next({path: SAVE, body: {message: 'Saved'}});
  await press('SAVE');
  await screen.findByText('Changes Saved Successfully');
  type(first, 'Product name');
  await act(() => jest.advanceTimersByTimeAsync(1000));
  await press('Back-Icon');
  await screen.findByText('DISCARD');
});
