import {type ComponentType, type ReactNode} from 'react';
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import {SimpleButton} from '@/ui/buttons';
import {DottedDivider, ISSUE_STATUS, Loader, Photo, StatusBadge} from '@/ui/display';
import {getUrl} from '@/ui/format';
import {Checkbox, type IconProps, ImageIcon} from '@/ui/icons';
import {Column, PressableRow, Row, TouchArea} from '@/ui/layout';
import {Text, TextType} from '@/ui/text';
import {orvantaPalette as palette, OvColors} from '@/ui/theme';

export interface RecoLabel {
  name: string;
  type: ISSUE_STATUS | 'STRATEGY';
  /** The address of a picture. */
  icon?: string | null;
  onClick?: () => void;
}

export interface RecoLine {
  label: string;
  /** A text of its own colour, or a plain value; null leaves the line out. */
  value: ReactNode;
}

export interface RecoAction {
  label: string;
  onPress: () => void;
  primary?: boolean;
  Icon?: ComponentType<IconProps>;
}

interface RecoCardProps {
  title?: string | null;
  showFullTitle?: boolean;
  /** With places for the size. */
  imgURL?: string | null;
  labels?: RecoLabel[];
  lineItems: RecoLine[];
  actions?: RecoAction[];
  actionInProgress?: boolean;
  /** Given, the card can be ticked. */
  onSelectionChange?: () => void;
  selected?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** What the marketplace advises for one product, and what the seller can do about it. */
export function RecoCard({onPress, actions = [], ...card}: RecoCardProps & {onPress?: () => void}) {
  // A touch passes through what lies over a busy card, and keys reach beneath it.
  const whenFree = (press: () => void) => () => {
    if (!card.actionInProgress) press();
  };
  const content = (
    <Card
      {...card}
      actions={actions.map(action => ({...action, onPress: whenFree(action.onPress)}))}
    />
  );
  if (!onPress) return content;
  return <TouchArea onPress={whenFree(onPress)}>{content}</TouchArea>;
}

function Card({
  title,
  showFullTitle = false,
  imgURL,
  labels,
  lineItems,
  actions,
  actionInProgress = false,
  onSelectionChange,
  selected,
  style,
}: RecoCardProps & {actions: RecoAction[]}) {
  const picture = imgURL && getUrl(imgURL, {width: 50, height: 50, quality: 50});
  return (
    <View
      style={[styles.card, actions.length < 2 && styles.cardEnd, style]}
      aria-busy={actionInProgress}>
      {(onSelectionChange || !!labels?.length) && (
        <Row spacing={12}>
          {onSelectionChange && (
            <Checkbox
              selected={selected}
              aria-label={`Choose ${title}`}
              onPress={onSelectionChange}
            />
          )}
          {labels && <Labels labels={labels} />}
        </Row>
      )}
      <Row align="flex-start" spacing={12}>
        {picture ? (
          <Photo source={{uri: picture}} resizeMode="contain" style={styles.picture} />
        ) : null}
        <Column spacing={4} flex={1}>
          {title ? (
            <Text
              selectable
              type={TextType.SUBHEAD}
              color={OvColors.Black}
              numberOfLines={showFullTitle ? undefined : 1}>
              {title}
            </Text>
          ) : null}
          {lineItems.map(item => (
            <LineItem key={item.label} {...item} />
          ))}
        </Column>
      </Row>
      {actions.length > 1 && <ActionRow actions={actions} />}
      {actions.length === 1 && (
        <SimpleButton
          title={actions[0].label}
          variant="outline"
          style={styles.onlyAction}
          onPress={actions[0].onPress}
        />
      )}
      {actionInProgress && (
        <View style={styles.busy}>
          <Loader />
        </View>
      )}
    </View>
  );
}

const Labels = ({labels}: {labels: RecoLabel[]}) => (
  <Row wrap="wrap" spacing={8}>
    {labels.map(({name, type, icon, onClick}) => {
      const badge = (
        <StatusBadge
          type={type === 'STRATEGY' ? ISSUE_STATUS.INFO : type}
          style={[styles.badge, type === 'STRATEGY' && styles.strategy]}>
          {icon ? <ImageIcon source={{uri: icon}} width={16} height={16} /> : null}
          <StatusBadge.Text>{name}</StatusBadge.Text>
        </StatusBadge>
      );
      return onClick ? (
        <PressableRow key={name} hitSlop={12} onPress={onClick}>
          {badge}
        </PressableRow>
      ) : (
        <View key={name}>{badge}</View>
      );
    })}
  </Row>
);

function LineItem({label, value}: RecoLine) {
  if (value === null) return null;
  const isPlain = typeof value === 'string' || typeof value === 'number';
  return (
    <Text color={palette.BLACK_MED}>
      {label}: {isPlain ? <Text color={palette.BLACK_DARK}>{value}</Text> : value}
    </Text>
  );
}

const ActionRow = ({actions}: {actions: RecoAction[]}) => (
  <View>
    <DottedDivider />
    <Row>
      {actions.map(({label, onPress, primary, Icon}, index) => {
        const colour = primary ? OvColors.Blue : OvColors.Gray4;
        return (
          <Row key={label} flex={1}>
            {index > 0 && (
              <DottedDivider orientation="vertical" addWrapper={false} style={styles.between} />
            )}
            <PressableRow
              justify="center"
              spacing={8}
              touchableStyle={styles.action}
              style={styles.actionContent}
              onPress={onPress}>
              {Icon && <Icon color={colour} size={20} />}
              <Text adjustsFontSizeToFit color={colour} fontWeight="600" style={styles.actionText}>
                {label}
              </Text>
            </PressableRow>
          </Row>
        );
      })}
    </Row>
  </View>
);

const styles = StyleSheet.create({
  picture: {width: 80, height: 80},
  card: {
    gap: 8,
    overflow: 'hidden',
    padding: 12,
    paddingBottom: 0,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: OvColors.GrayBottomBorder,
    backgroundColor: OvColors.White,
  },
  cardEnd: {paddingBottom: 12},
  badge: {flexDirection: 'row', alignItems: 'center', gap: 8, borderWidth: 0},
  strategy: {backgroundColor: '#ebf2ff', borderColor: '#c5d9ff'},
  action: {flex: 1},
  actionContent: {minHeight: 48},
  actionText: {flexShrink: 1, textTransform: 'uppercase'},
  between: {height: 32, alignSelf: 'center'},
  onlyAction: {borderRadius: 24},
  busy: {...StyleSheet.absoluteFill, backgroundColor: 'rgba(0,0,0,0.15)'},
});
