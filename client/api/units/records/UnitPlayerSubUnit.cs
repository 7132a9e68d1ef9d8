/*
 * Gathers a sub-unit's character and its parameters in base, battle, percentage, up-rate and
 * special form. The nested records start constructed, so a new instance has no null among them.
 */
namespace Korvane.Network.Apis;

public sealed partial class UnitPlayerSubUnit
{
    public UnitBaseBattleParameter base_battle_parameter = new();
    public UnitBaseParameter base_parameter = new();
    public UnitBattleParameter battle_parameter = new();
    public UnitBattleParameterPercentage battle_parameter_percentage = new();
    public UnitBattleParameterUpRate battle_parameter_up_rate = new();
    public UnitCharacter character = new();
    public int id;
    public UnitSpecialParameter special_parameter = new();
}
