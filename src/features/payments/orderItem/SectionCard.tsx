/*
 * Draws an amount as a card that opens to its sections. It keeps the open state, tells Expandable
 * what to show and passes the remaining props on to each SubSection.
 */
import {type ReactNode, useState} from 'react';
import {DottedDivider, Expandable} from '@/ui/display';
import {TextType} from '@/ui/text';
import {PaymentCard} from '../shared/PaymentCard';
import {SectionHeader} from './SectionHeader';
import {type BreakupSection} from './sections';
import {SubSection, type SubSectionLook} from './SubSection';
import {trackBreakup} from './targets';

interface SectionCardProps extends SubSectionLook {
  headerText: string;
  amount?: number | null;
  /** What reports call it. */
  name: string;
  /**
   * sectionName serves as the React key, so it must differ within the list.
   */
  sections: BreakupSection[];
  /** Whether there is anything to open. */
  canOpen?: boolean;
  /** Stands below the sections. */
  children?: ReactNode;
}

/** An amount of the breakup that opens to show what it is made of. */
export function SectionCard({
  headerText,
  amount,
  name,
  sections,
  canOpen = amount !== 0,
  children,
  ...look
}: SectionCardProps) {
  // Read without being taken out of look, so each SubSection receives it too.
  const {isHeldOpen = false} = look;
  const [isOpen, setOpen] = useState(false);
  // Holding open wins even over canOpen. By default an amount of 0 can't open, while a missing one
  // can.
  const isShown = isHeldOpen || (isOpen && canOpen);
  const toggle = () => {
    // isOpen is still the state before the press, so an opening passes false.
    trackBreakup(name, isOpen);
    setOpen(!isOpen);
  };
  return (
    <PaymentCard>
      <Expandable shouldExpand={isShown} onExpand={toggle}>
        <Expandable.Header>
          <SectionHeader
            headerText={headerText}
            amount={amount}
            type={TextType.SUBHEAD}
            expanded={canOpen || isHeldOpen ? isShown : undefined}
          />
        </Expandable.Header>
        <Expandable.Body>
          <DottedDivider />
          {sections.map(section => (
            <SubSection key={section.sectionName} section={section} {...look} />
          ))}
          {children}
        </Expandable.Body>
      </Expandable>
    </PaymentCard>
  );
}
