import {type ComponentType} from 'react';
import {StyleSheet, View} from 'react-native';
import {formatMoment} from '@/ui/format';
import {CheckCircle, createIcon, ErrorIcon} from '@/ui/icons';
import {Row} from '@/ui/layout';
import {Text, TextType} from '@/ui/text';
import {orvantaPalette as palette} from '@/ui/theme';
import {ClaimTicketStatusBadge} from '../shared/ClaimTicketStatusBadge';
import {labelOf} from '../shared/statuses';
import {type Claim} from './requests.types';
import {TabContent} from './TabContent';

const PendingIcon = createIcon('PendingIcon', {
  path: 'M12 2a10 10 0 1 0 0 20 10 10 0 0 0 0-20zm4.2 14.2L11 13V7h1.5v5.2l4.5 2.7z',
  fill: ({color}) => color || palette.ORANGE_DARK,
});

const icons: Record<string, ComponentType<{size: number}>> = {
  PROCESSING: PendingIcon,
  SELLER_PENDING: PendingIcon,
  APPROVED: CheckCircle,
  REJECTED: ErrorIcon,
  AUTO_CLOSE: ErrorIcon,
};

/** How a claim has come to where it is. */
export function Activity({claim}: {claim: Claim}) {
  const steps = claim.claim_history ?? [];
  return (
    <TabContent style={styles.content}>
      {steps.map(({status, updated_at}, index) => {
        const Icon = icons[status ?? ''];
        return (
          <Row key={index} align="stretch" spacing={12}>
            <View style={styles.track}>
              <View style={styles.circle}>{Icon && <Icon size={20} />}</View>
              {index < steps.length - 1 && <View style={styles.line} />}
            </View>
            <View style={styles.step}>
              <Text type={TextType.CAPTION}>{formatMoment(updated_at)}</Text>
              <ClaimTicketStatusBadge type={status ?? ''}>
                {labelOf(status ?? '')}
              </ClaimTicketStatusBadge>
            </View>
          </Row>
        );
      })}
    </TabContent>
  );
}

const styles = StyleSheet.create({
  content: {flexGrow: 1, padding: 32, backgroundColor: palette.WHITE},
  track: {alignItems: 'center'},
  circle: {width: 24, height: 24, alignItems: 'center', justifyContent: 'center'},
  line: {flex: 1, width: 2, backgroundColor: palette.GREY_DARK},
  step: {flex: 1, gap: 4, paddingBottom: 32},
});
