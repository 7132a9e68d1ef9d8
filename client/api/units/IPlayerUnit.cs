/*
 * Lets screens read a unit's parameters, character, avatar and awakening state without depending
 * on the record that arrives from the server. UnitPlayerSubUnit implements it.
 */
namespace Korvane.Network.Apis;

/// <summary>An owned unit as screens read it.</summary>
public interface IPlayerUnit
{
    UnitBaseBattleParameter BaseBattleParameter { get; }
    UnitBaseParameter BaseParameter { get; }
    UnitBattleParameter BattleParameter { get; }
    UnitBattleParameterPercentage BattleParameterPercentage { get; }
    UnitBattleParameterUpRate BattleParameterUpRate { get; }
    UnitSpecialParameter SpecialParameter { get; }
    UnitCharacter Character { get; }
    IAvatar? Avatar { get; }
    /// <summary>
    /// Names one owned unit, not its kind: two copies of the same kind have different values here.
    /// </summary>
    int UniqueUnitId { get; }
    bool IsAwakened { get; }
    bool IsLiteAwakened { get; }
}
