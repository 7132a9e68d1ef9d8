/*
 * Hands the owner, broker and setting to the base and narrows its layer to BattleLayer by a cast.
 */
namespace Korvane.Town.Battle;

public sealed class StateContext : StateContextBase
{
    public StateContext(Component owner, Broker broker, BattleSetting battleSetting, bool isPlayerAttack)
        : base(owner, broker, battleSetting) => IsPlayerAttack = isPlayerAttack;

    public BattleLayer BattleLayer => (BattleLayer)BattleLayerBase;
}
