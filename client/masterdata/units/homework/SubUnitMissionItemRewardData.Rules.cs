/*
 * Names the rewarded item by passing ItemId to its ItemType.
 */
namespace MasterData;

public sealed partial class SubUnitMissionItemRewardData
{
    public string Name => ItemType.ToName(ItemId);
}
