import {type ComponentProps, type ReactNode} from 'react';
import {StyleSheet} from 'react-native';
import {type CostModel} from '@/kits/ads';
import {Button} from '@/ui/buttons';
import {CardLayout, DottedDivider, StatusBadge} from '@/ui/display';
import {Field, FieldError, Input} from '@/ui/inputs';
import {Column, Row} from '@/ui/layout';
import {useHelperViews} from '@/ui/overlays';
import {ScrollableTabView, ScrollableTabViewSection} from '@/ui/tabs';
import {Text, TextType} from '@/ui/text';
import {OvColors} from '@/ui/theme';
import {RupeeIcon} from '../shared/icons';
import {readAmount} from '../shared/readAmount';
import {type AdGroupPriceInfo, type Placement} from '../wizard/records';
import {type AdGroupForm, roiWarning, withPlacements, withValue} from './adGroupForm';
import {ListingsField} from '../shared/ListingsField';
import {RelativeInput} from './RelativeInput';

interface AdGroupTabProps extends Pick<ComponentProps<typeof ScrollableTabView>, 'onScrollYRef'> {
  form: AdGroupForm;
  onChange: (form: AdGroupForm) => void;
  /** By the field, or the type of the placement. */
  errors: Partial<Record<string, string>>;
  costModel: CostModel;
  placements: readonly Placement[];
  price?: AdGroupPriceInfo;
  onEditListings: () => void;
  onApplySameConfig: () => void;
}

const SectionCard = ({title, children}: {title: string; children: ReactNode}) => (
  <CardLayout style={styles.card}>
    <Text color={OvColors.Black} fontWeight="bold">
      {title}
    </Text>
    {children}
  </CardLayout>
);

const rupee = <RupeeIcon size={16} />;

/** What one ad group bids, what it may spend, and where its ads are not shown. */
export function AdGroupTab({
  form,
  onChange,
  errors,
  costModel,
  placements,
  price,
  onEditListings,
  onApplySameConfig,
  onScrollYRef,
}: AdGroupTabProps) {
  const {popupDescription: popupDescriptionActions} = useHelperViews();
  const {adGroup, baseBid, roi} = form;
  const input = (field: Parameters<typeof withValue>[1]) => ({
    value: form[field],
    onChangeText: (text: string) => onChange(withValue(form, field, text)),
  });
  const warning = roiWarning(roi, price);
  const offered = Object.entries(form.placements).flatMap(([type, percentage]) => {
    const placement = placements.find(known => known.type === type);
    return placement ? [{...placement, percentage}] : [];
  });

  return (
    <ScrollableTabView
      mountHeaderAt={1}
      keyboardShouldPersistTaps="handled"
      onScrollYRef={onScrollYRef}
      style={styles.page}>
      <Column spacing={8} style={styles.head}>
        <Row spacing={8}>
          {['DRAFT', costModel].map(tag => (
            <StatusBadge key={tag}>{tag}</StatusBadge>
          ))}
        </Row>
        <Text type={TextType.SUBHEAD} color={OvColors.Black} fontWeight="bold">
          {adGroup.name}
        </Text>
        <Field label="Products For Advertising">
          <ListingsField count={adGroup.listingIds.length} onPress={onEditListings} />
        </Field>
      </Column>
      {costModel === 'CPC' ? (
        <ScrollableTabViewSection tabLabel="Cost Per Click">
          <SectionCard title="Cost Per Click(CPC)">
            <Field
              label="Base Bid"
              description="Base Bid is the bid on which the percentage increments below are applied. For example, a percentage value of 50% on Homepage means that Homepage CPC will be 50% higher than the base bid. If you don't change anything, the base bid applies to all placement types by default"
              popupDescriptionActions={popupDescriptionActions}
              error={errors.baseBid}>
              <Input {...input('baseBid')} keyboardType="numeric" LeftIcon={rupee} />
            </Field>
            <DottedDivider />
            {offered.map(({type, title, detail, percentage}) => (
              <Field
                key={type}
                label={title || type}
                description={detail ?? undefined}
                popupDescriptionActions={popupDescriptionActions}
                error={errors[type]}>
                <RelativeInput
                  label={title || type}
                  value={percentage}
                  baseValue={readAmount(baseBid) ?? 0}
                  onChange={value => onChange(withPlacements(form, {[type]: value}))}
                />
              </Field>
            ))}
            <Button variant="text" onPress={onApplySameConfig}>
              Apply same configuration to all AdGroups
            </Button>
          </SectionCard>
        </ScrollableTabViewSection>
      ) : (
        <ScrollableTabViewSection tabLabel="Smart ROI">
          <SectionCard title="Smart ROI">
            <Field
              label="Expected ROI"
              description="Enter your expected ROI for this ad group. The system will optimise in order to meet this expected ROI"
              popupDescriptionActions={popupDescriptionActions}
              error={errors.roi}>
              <Input {...input('roi')} keyboardType="numeric" />
            </Field>
            {warning && <FieldError type="warn" msg={warning} />}
          </SectionCard>
        </ScrollableTabViewSection>
      )}
      <ScrollableTabViewSection tabLabel="Budget Limit">
        <SectionCard title="Budget Limit">
          <Field
            label="Ad Group Budget"
            description="You can set the budget limit for each ad group here. If ad group budget is not updated, the default value of campaign budget will be considered as the max limit."
            popupDescriptionActions={popupDescriptionActions}
            error={errors.budgetLimit}>
            <Input {...input('budgetLimit')} keyboardType="numeric" LeftIcon={rupee} />
          </Field>
        </SectionCard>
      </ScrollableTabViewSection>
      <ScrollableTabViewSection tabLabel="Exclude Keywords">
        <SectionCard title="Exclude Keywords">
          <Field
            label="Add Keywords"
            description="Ads will NOT be shown for these specified keywords. The keywords need to be seperated using commas. Use this option carefully as this has a direct impact on your Ad visibility."
            popupDescriptionActions={popupDescriptionActions}>
            <Input
              {...input('excludeKeywords')}
              multiline
              placeholder="Enter comma separated keywords. Ex: Nike, Adidas, Puma"
            />
          </Field>
        </SectionCard>
      </ScrollableTabViewSection>
    </ScrollableTabView>
  );
}

const styles = StyleSheet.create({
  page: {backgroundColor: OvColors.GrayBackground},
  head: {padding: 12, backgroundColor: OvColors.White},
  card: {marginTop: 12, marginHorizontal: 12},
});
