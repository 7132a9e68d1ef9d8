/*
 * Splits equipment effects into parameter changes and state resistance.
 */
namespace MasterData;

public enum EquipmentEffectLogicType
{
    parameter = 1,
    state_resistance = 2,
}
