/*
 * Hands a level-up's items, then its missions, to their entities.
 */
namespace Korvane.Network.Apis;

public partial class SkillLevelUpResponse
{
    public override void OnFinishResponse()
    {
        updated_items.ToItemsUpdateEntity();
        achieved_missions.ToInstantMissionEntity();
    }
}
