namespace Korvane;

public static class SeasonTicketLink
{
    /// <summary>Shows that kind of Season Ticket, or says which scene opens them.</summary>
    public static void OpenSeasonTickets(this Component sender, int passGroupId)
    {
        if (CommonStageLock.Admits(sender, StageLocks.StageUpPass))
            ViewDirector.Current.Push("TownStageUpPass", new TownStageUpPassLayerProperties { PassGroupId = passGroupId });
    }
}
