import {createIcon} from '@/ui/icons';
import {ItemSelect} from '@/ui/select';
import {type TutorialStep} from '@/ui/tutorial';
import {type ActiveWarehouse} from './useActiveWarehouse';

const WarehouseIcon = createIcon('WarehouseIcon', {
  path: 'M12 3L2 8v13h4v-9h12v9h4V8zM8 14h8v2H8zm0 4h8v2H8z',
  fill: ({color, grey}) => color || grey || '#666666',
});

interface WarehousePillProps {
  warehouses: ActiveWarehouse;
  /** The seller begins to choose, has chosen, or leaves it. */
  onOpen?: () => void;
  onChange?: () => void;
  onCancel?: () => void;
  tutorialStep?: TutorialStep;
}

/** Says which warehouse a screen is about, and changes it. */
export const WarehousePill = ({
  warehouses: {warehouses, active, choose},
  onChange,
  ...rest
}: WarehousePillProps) => (
  <ItemSelect
    {...rest}
    title="Select warehouse to display"
    accessibilityLabel="warehouse selected"
    LeftContextIcon={WarehouseIcon}
    options={warehouses}
    value={active}
    onChange={warehouse => {
      choose(warehouse);
      onChange?.();
    }}
  />
);
