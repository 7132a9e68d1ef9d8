/*
 * Records one action of a unit with its effects.
 */
namespace Korvane.Network.Apis;

public sealed partial class BattleActionLog
{
    public int action_type;
    public BattleEffectLog[] effect_logs = [];
    public string unit_uuid = "";
}
