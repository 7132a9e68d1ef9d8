/*
 * Turns a raw log row into typed values and into flags that tell the player's own fights from
 * those of others. The flags combine two tests, which side the player was on and how the fight
 * ended, and IsSituationLog joins them.
 */
using static MasterData.MultiPvpProgressStatus;

namespace Korvane.Network.Apis;

public partial class MultiPvpMultiPvpTopLog
{
    public DateTimeOffset LogDisplayAt => ServerDateTime.ParseOrDefault(log_display_at);
    public MultiPvpProgressStatus ProgressStatus => (MultiPvpProgressStatus)progress_status;
    /// <summary>
    /// A found site is kept, but a null result is not, so the next read looks it up again.
    /// </summary>
    public MultiPvpSiteData? Site => field ??= MasterDataManager.Current.MultiPvpSite.FirstOrDefaultWithErrorLog(site_id);
    public bool IsAttackerMySelf => Myself.Is(attack_player_id, attack_world_id);
    public bool IsDefenderMySelf => Myself.Is(defense_player_id, defense_world_id);
    /// <summary>
    /// For an attacker, attack_win sets neither this flag nor the failed one; only site_conquered
    /// and defense_win are tested.
    /// </summary>
    public bool IsConqueredSuccessSituationLog => IsAttackerMySelf && ProgressStatus is site_conquered;
    public bool IsConqueredFailedSituationLog => IsAttackerMySelf && ProgressStatus is defense_win;
    public bool IsConqueredSituationLog => IsConqueredSuccessSituationLog || IsConqueredFailedSituationLog;
    public bool IsDefenseSuccessSiteSituationLog => IsDefenderMySelf && ProgressStatus is defense_win;
    /// <summary>
    /// The "or" joins the two patterns, so the defender test covers both: an attack_win against
    /// someone else gives false.
    /// </summary>
    public bool IsDefenseFailedSiteSituationLog => IsDefenderMySelf && ProgressStatus is site_conquered or attack_win;
    public bool IsDefenseSiteSituationLog => IsDefenseSuccessSiteSituationLog || IsDefenseFailedSiteSituationLog;

    /// <summary>It tells how a fight of the player's ended.</summary>
    public bool IsSituationLog => IsConqueredSituationLog || IsDefenseSiteSituationLog;
}
