/*
 * Passes finished archive responses on to client state: ranks go to ArchiveEntity if there is one,
 * while missions and items are converted to entities.
 */
namespace Korvane.Network.Apis;

public partial class ArchiveIndexResponse
{
    public override void OnFinishResponse() => EntityRepository.Get<ArchiveEntity>()?.InitializeRank(this);
}

public partial class ArchiveVoiceBuyResponse
{
    public override void OnFinishResponse()
    {
        achieved_missions.ToInstantMissionEntity();
        updated_items.ToItemsUpdateEntity();
    }
}
