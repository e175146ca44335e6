import {useState} from 'react';
import {Image, StyleSheet} from 'react-native';
import img_error_500 from '@/assets/images/app/img_error_500.png';
import {insightFilters} from '@/kits/insightSearch';
import {type ReplyOf, useGQLQuery} from '@/runtime/graphql';
import {Button} from '@/ui/buttons';
import {ChipsFilter, Skeleton, StateMessage} from '@/ui/display';
import {CloseIcon, ImageIcon} from '@/ui/icons';
import {Column, Flex, Row} from '@/ui/layout';
import {OverlayTitle} from '@/ui/overlays';
import {Page} from '@/ui/page';
import {Text, TextType} from '@/ui/text';
import {OvColors} from '@/ui/theme';
import {type usePriceRecoTracker} from '../tracking';
import {priceRecoTargets} from '../trackingNames';
import {VALUE_TAGS_INFO_QUERY} from './requests';
import {type ValueTagDisplayInfo} from './requests.types';

const {viewId, valueTagsFilters} = insightFilters;

/** Those to which some recommendation leads. */
function tagsIn({
  tagsInfo,
  tagsRecoCounts,
}: ReplyOf<typeof VALUE_TAGS_INFO_QUERY>): ValueTagDisplayInfo[] {
  const buckets = tagsRecoCounts?.aggregations?.[0]?.buckets ?? [];
  const open = buckets.filter(({aggregation_count}) => Number(aggregation_count) > 0);
  return (tagsInfo?.valueTagsMeta?.valueTagsDisplayInfo ?? []).filter(({tagKey}) =>
    open.some(({key}) => key === tagKey),
  );
}

/** The tag itself; else the one that it is a kind of. */
export const findTag = <Tag extends {tagKey: string}>(tags: Tag[], key: string) =>
  tags.find(({tagKey}) => tagKey === key) ?? tags.find(({tagKey}) => key.includes(tagKey));

/** Only tags of a time have a picture in their chip. */
const iconOf = ({tagKey, valueTagIcon, valueTagIconFallback}: ValueTagDisplayInfo) =>
  /_(event|adhoc)$/.test(tagKey) ? valueTagIcon || valueTagIconFallback : undefined;

interface ValueTagsBottomSheetProps {
  /** The key of the tag that the seller has pressed. */
  currentTag: string;
  closeAction: () => void;
  /** That of the card: the sheet lies outside of its screen. */
  trackEvent: ReturnType<typeof usePriceRecoTracker>;
}

/** What the badges for good prices are worth, and how to earn them. */
export function ValueTagsBottomSheet({
  currentTag,
  closeAction,
  trackEvent,
}: ValueTagsBottomSheetProps) {
  const [{data, loading}] = useGQLQuery(VALUE_TAGS_INFO_QUERY, {
    stands: true,
    variables: {viewId, valueTagsFilters},
  });
  const [selected, select] = useState(currentTag);
  if (loading) return <Skeleton rows={waiting} />;

  const tags = data ? tagsIn(data) : [];
  const tag = findTag(tags, selected);
  if (!tag) {
    return (
      <StateMessage
        picture={img_error_500}
        title="Oops! Something went wrong 🤕"
        text="Please try again later.">
        <Button onPress={closeAction}>OK</Button>
      </StateMessage>
    );
  }
  return (
    <Page.Scroll contentContainerStyle={styles.sheet}>
      <Row justify="space-between">
        <OverlayTitle type={TextType.SUBHEAD} fontWeight="700" style={styles.title}>
          Earn Value Tags on your Listings
        </OverlayTitle>
        <CloseIcon size={20} color={OvColors.Gray5} onPress={closeAction} />
      </Row>
      <Text type={TextType.CAPTION} color={OvColors.BlackMedium}>
        Value tags are good price deal identifiers for customers.
      </Text>
      <ChipsFilter
        variant="choice"
        followsChoice
        style={styles.chips}
        options={tags.map(option => {
          const icon = iconOf(option);
          return {
            key: option.tagKey,
            label: option.displayName,
            selected: option.tagKey === selected,
            Icon: icon && <ImageIcon source={{uri: icon}} width={16} height={16} />,
          };
        })}
        onChange={({key}) => {
          const event = priceRecoTargets.VALUE_TAGS_POP_UP.CHANGED_TAG;
          trackEvent(event, 'Value tags bottom sheet', event, 'CLICK');
          select(key);
        }}
      />
      <Column spacing={8} style={styles.goodness}>
        {tag.goodnessTexts?.map(({icon, text}) => (
          <Row key={text} spacing={8}>
            {icon ? <ImageIcon source={{uri: icon}} width={16} height={16} /> : null}
            <Flex>
              <Text>{text}</Text>
            </Flex>
          </Row>
        ))}
      </Column>
      <Text fontWeight="700">How the tag will appear to customers?</Text>
      {tag.ovAppImageUrl ? (
        <Image source={{uri: tag.ovAppImageUrl}} accessible={false} style={styles.picture} />
      ) : null}
      <Text type={TextType.CAPTION}>The product image used here is only for reference</Text>
      <Text fontWeight="700">How to get the “{tag.displayName}” tag?</Text>
      {tag.howToGetInfo?.map(step => (
        <Text key={step}>• {step}</Text>
      ))}
      <Text type={TextType.CAPTION}>
        * Exact discount required to win tag differs at listing level
      </Text>
    </Page.Scroll>
  );
}

const chip = {width: 80, height: 32, radius: 16};

/** As high as the sheet, and laid out like it; narrow phones have room for it, too. */
const waiting = [
  {bars: [{width: 200}]},
  {bars: [{width: 320}]},
  {bars: [chip, chip, chip]},
  {bars: [{width: 320, height: 72, radius: 8}]},
  {bars: [{width: 220}]},
  {bars: [{width: 190, height: 210, radius: 8}]},
  ...[270, 220, 320, 320, 320].map(width => ({bars: [{width}]})),
];

const styles = StyleSheet.create({
  sheet: {gap: 12, padding: 16, paddingTop: 0},
  title: {flex: 1, textAlign: 'center'},
  chips: {padding: 0},
  goodness: {padding: 12, borderRadius: 8, backgroundColor: OvColors.Gray7},
  picture: {width: 190, height: 210, borderRadius: 8, resizeMode: 'contain'},
});
