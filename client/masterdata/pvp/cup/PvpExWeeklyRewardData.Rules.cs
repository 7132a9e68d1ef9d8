/*
 * Gathers the weekly details whose WeeklyRewardId is this Id, and keeps them.
 */
namespace MasterData;

public sealed partial class PvpExWeeklyRewardData : IPvpRewardGroup
{
    public IPvpRewardDetail[] Rewards => field ??= Tables.PvpExWeeklyRewardDetail.AllWith(row => row.WeeklyRewardId, Id);
}
