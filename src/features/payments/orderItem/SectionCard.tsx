import {type ReactNode, useState} from 'react';
import {DottedDivider, Expandable} from '@/ui/display';
import {TextType} from '@/ui/text';
import {PaymentCard} from '../shared/PaymentCard';
import {SectionHeader} from './SectionHeader';

interface SectionCardProps {
  headerText: string;
  amount?: number | null;
  /** What reports call it. */
  name: string;
  trackEvent: (label: string) => void;
  /** Whether there is anything to open. */
  canOpen: boolean;
  isHeldOpen?: boolean;
  children: ReactNode;
}

/** An amount of the breakup that opens to show what it is made of. */
export function SectionCard({
  headerText,
  amount,
  name,
  trackEvent,
  canOpen,
  isHeldOpen = false,
  children,
}: SectionCardProps) {
  const [isOpen, setOpen] = useState(false);
  const isShown = isHeldOpen || (isOpen && canOpen);
  const toggle = () => {
    trackEvent(`${name} ${isOpen ? 'Collapse' : 'Expand'}`);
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
          {children}
        </Expandable.Body>
      </Expandable>
    </PaymentCard>
  );
}
