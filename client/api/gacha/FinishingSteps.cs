/*
 * Books the results of gacha draws into the entities. Most draw responses share GachaDraw.Finish,
 * which books the items, clears the history and then books the missions. Limited draws have their
 * own steps, and the history response supplies the history entity.
 */
namespace Korvane.Network.Apis;

public partial class GachaSwitchingGachaExecuteResponse
{
    public override void OnFinishResponse() => GachaDraw.Finish(updated_items, achieved_missions);
}

public partial class GachaSwitchingGachaExecuteForAdvertisementResponse
{
    public override void OnFinishResponse() => GachaDraw.Finish(updated_items, achieved_missions);
}

public partial class GachaStepupGachaExecuteResponse
{
    public override void OnFinishResponse() => GachaDraw.Finish(updated_items, achieved_missions);
}

public partial class GachaRankupGachaExecuteResponse
{
    public override void OnFinishResponse() => GachaDraw.Finish(updated_items, achieved_missions);
}

public partial class GachaDuplicationGachaExecuteResponse
{
    public override void OnFinishResponse() => GachaDraw.Finish(updated_items, achieved_missions);
}

public partial class GachaSharedBoxGachaExecuteResponse
{
    public override void OnFinishResponse() => GachaDraw.Finish(updated_items, achieved_missions);
}

public partial class LimitedGachaExecuteResponse
{
    /// <summary>
    /// Unlike the shared helper, this leaves the history alone and books missions before items.
    /// </summary>
    public override void OnFinishResponse()
    {
        achieved_missions.ToInstantMissionEntity();
        updated_items.ToItemsUpdateEntity();
    }
}

public partial class GachaHistoryResponse
{
    public override void OnFinishResponse()
    {
        // An entity already in the repository is kept with what it holds; the response's histories
        // are used only to create one.
        if (EntityRepository.GetOrNull<GachaHistoryEntity>() is null)
            EntityRepository.Set(new GachaHistoryEntity(histories));
    }
}

/// <summary>
/// File scope hides this helper from other source files, so its name cannot clash with theirs.
/// </summary>
file static class GachaDraw
{
    public static void Finish(ItemUpdatedItem[] updatedItems, MissionAchievedEntity[] achievedMissions)
    {
        updatedItems.ToItemsUpdateEntity();
        // The history held so far lacks the new draw, so it is cleared; with no entity there is
        // nothing to clear.
        EntityRepository.GetOrNull<GachaHistoryEntity>()?.Clear();
        achievedMissions.ToInstantMissionEntity();
    }
}
