import {type ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {Photo, StatusBadge} from '@/ui/display';
import {capitalizeSnakeCase, counted, formatMoment, RemoteImages} from '@/ui/format';
import {ImageIcon, InfoIcon} from '@/ui/icons';
import {Column, PressableRow, Row} from '@/ui/layout';
import {ask} from '@/ui/overlays';
import {Text, TextType} from '@/ui/text';
import {OvColors} from '@/ui/theme';
import {GalleryIcon} from '../shared/GalleryIcon';
import {type ProductRequest} from './requests';
import {stateOf} from './states';
import {VariantsInfoDrawer} from './VariantsInfoDrawer';

const logos: Record<string, {label: string; uri: string}> = {
  ORVANTA: {label: 'On Orvanta', uri: RemoteImages.OV_SELLER_LOGO_SMALL},
  KINNABO: {label: 'On Kinnabo', uri: RemoteImages.KINNABO_LOGO_SMALL},
};

interface RequestCardProps {
  data: ProductRequest;
  /** What can be done with it, beside its state. */
  control?: ReactNode;
}

/** What the seller wants listed or changed, and how far it has come. */
export function RequestCard({data, control}: RequestCardProps) {
  const {status, title, imageUrl, vertical, brand, skuId, createdOn, lastModified} = data;
  const variantCount = data.variantsDetails?.variant_count ?? 0;
  const [dateLabel, date] =
    status === 'DRAFT' ? ['Created on', createdOn] : ['Processed on', lastModified];
  const logo = logos[data.marketplace ?? ''] ?? logos.KINNABO;
  return (
    <Row align="flex-start" spacing={8} style={styles.card}>
      {imageUrl ? (
        <Photo source={{uri: imageUrl}} resizeMode="contain" style={styles.picture} />
      ) : (
        <PicturePlaceholder />
      )}
      <Column flex={1} spacing={4}>
        <Row justify="space-between" spacing={8} style={styles.state}>
          <StatusBadge type={stateOf(status).badge} style={styles.badge}>
            {data.statusDisplayText ?? status}
          </StatusBadge>
          {control}
        </Row>
        {title ? (
          <Text fontWeight="bold" color={OvColors.Black}>
            {title}
          </Text>
        ) : null}
        <ProductLineItem label="Vertical" value={capitalizeSnakeCase(vertical)} />
        <ProductLineItem label="Brand" value={brand} />
        <ProductLineItem label="SKU ID" value={skuId} />
        {variantCount > 1 && (
          <PressableRow
            spacing={4}
            hitSlop={12}
            onPress={() =>
              void ask(answer => (
                <VariantsInfoDrawer
                  vertical={vertical}
                  variantCount={variantCount}
                  onCancel={() => answer()}
                />
              ))
            }>
            <Text type={TextType.CAPTION} color={OvColors.Blue}>
              {counted(variantCount, 'variant')}
            </Text>
            <InfoIcon size={18} color={OvColors.Blue} />
          </PressableRow>
        )}
        <Row justify="space-between">
          <ProductLineItem
            label={dateLabel}
            value={date ? formatMoment(Number(date)) : undefined}
          />
          <ImageIcon
            source={{uri: logo.uri}}
            width={14}
            height={14}
            role="img"
            aria-label={logo.label}
          />
        </Row>
      </Column>
    </Row>
  );
}

const ProductLineItem = ({label, value}: {label: string; value?: string | null}) =>
  value ? (
    <Text type={TextType.CAPTION} style={styles.line}>
      {`${label}: `}
      <Text type={TextType.CAPTION} color={OvColors.Black}>
        {value}
      </Text>
    </Text>
  ) : null;

export const PicturePlaceholder = () => (
  <View style={[styles.picture, styles.noPicture]}>
    <GalleryIcon color={OvColors.Gray3} />
  </View>
);

const styles = StyleSheet.create({
  card: {padding: 12, backgroundColor: OvColors.White},
  picture: {width: 56, height: 56},
  noPicture: {alignItems: 'center', justifyContent: 'center', backgroundColor: OvColors.Gray1},
  state: {minHeight: 32},
  badge: {flexShrink: 1},
  line: {flexShrink: 1},
});
