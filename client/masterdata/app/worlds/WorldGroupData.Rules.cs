/*
 * Works out which universal a world group belongs to by matching the current season against the
 * group's assignments.
 */
namespace MasterData;

public sealed partial class WorldGroupData
{
    /// <summary>
    /// Universal relies on this order when it takes the last match.
    /// </summary>
    public WorldGroupAssignmentData[] WorldGroupAssignments =>
        field ??= [.. Tables.WorldGroupAssignment.Where(row => row.WorldGroupId == Id).OrderBy(row => row.StartSeasonId)];

    /// <summary>The universal that the group belongs to in the current guild-war season.</summary>
    public UniversalData? Universal
    {
        get
        {
            // 0 when no season has started.
            var seasonId = Tables.GvgSeason.LastOrDefault(season => ServerDateTime.IsValidStartAt(season.StartAt))?.Id ?? 0;
            // With assignments starting at seasons 1, 5 and 9, season 7 gives the one from 5.
            return WorldGroupAssignments.LastOrDefault(row => row.StartSeasonId <= seasonId) is { } assignment
                ? assignment.Universal
                : DataFault.Report<UniversalData>($"World group {Id} is assigned to no universal in season {seasonId}.");
        }
    }
}
