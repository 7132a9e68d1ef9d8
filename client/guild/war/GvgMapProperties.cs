/*
 * Keeps the battle group id under the key BattleGroupIdKey.
 */
namespace Korvane;

public sealed class GvgMapProperties : Properties
{
    public int BattleGroupId { get => Get<int>("BattleGroupIdKey"); set => Set("BattleGroupIdKey", value); }
}
