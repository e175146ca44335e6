import {useState} from 'react';
import {Animated, StyleSheet, View} from 'react-native';
import {Expandable} from '@/ui/display';
import {ChevronDown} from '@/ui/icons';
import {Column, Grid, Row} from '@/ui/layout';
import {Text, TextType} from '@/ui/text';
import {OvColors} from '@/ui/theme';
import {reportStyles} from './reportStyles';
import {type WeeklyFigure} from './requests.types';

/** Two figures, and the others on demand. */
export function WeeklyReportList({figures}: {figures: WeeklyFigure[]}) {
  const [isOpen, setOpen] = useState(false);
  return (
    <Expandable onExpand={setOpen}>
      <Row align="flex-start" spacing={12}>
        <Column flex={1}>
          <Grid spacing={0} align="stretch">
            {figures.slice(0, 2).map(cardOf)}
          </Grid>
          <Expandable.Body>
            <Grid spacing={[12, 0]} align="stretch">
              {figures.slice(2).map(cardOf)}
            </Grid>
          </Expandable.Body>
        </Column>
        <Expandable.Header>
          <Column justify="center" aria-label="Expand Collapse Icon" style={styles.toggle}>
            <View style={styles.circle}>
              <Expandable.Icon expanded={isOpen}>
                {({rotatingStyle}) => (
                  <Animated.View style={rotatingStyle}>
                    <ChevronDown size={20} />
                  </Animated.View>
                )}
              </Expandable.Icon>
            </View>
          </Column>
        </Expandable.Header>
      </Row>
    </Expandable>
  );
}

const cardOf = ({header, primaryText, secondaryText}: WeeklyFigure) => (
  <Column key={header} style={reportStyles.card}>
    <Text type={TextType.CAPTION}>{header}</Text>
    <Text fontWeight="bold">{primaryText}</Text>
    <Text type={TextType.CAPTION}>{secondaryText}</Text>
  </Column>
);

const styles = StyleSheet.create({
  toggle: {height: 80, minWidth: 44, alignItems: 'center'},
  circle: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 32,
    height: 32,
    borderWidth: 1,
    borderRadius: 16,
    borderColor: OvColors.InnerBorder,
  },
});
