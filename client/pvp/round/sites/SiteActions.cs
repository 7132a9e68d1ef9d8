/*
 * Gathers what several screens of a site need: the toast that names winner and loser, the way out
 * when the map has changed, and the replay of a logged battle. The methods keep no state and read
 * the current round through LampRound. LeaveIfSiteChanged has the shape of an error handler and is
 * handed to Send as one. OpenBattleResult opens the battle view from the answer to its request,
 * not before.
 */
using Korvane.Town.Battle;
using static Korvane.Town.MultiPvp.LampRound;

namespace Korvane.Town.MultiPvp;

/// <summary>What the screens of a lamp do alike.</summary>
static class SiteActions
{
    const float ToastLightness = .5f;

    /// <param name="npcSettingId">Names the Strays, if they have lost the lamp.</param>
    public static void ShowSiteConqueredToast(this Component owner, MultiPvpMultiPvpBattleGroupPlayer? winner,
        MultiPvpMultiPvpBattleGroupPlayer? loser, int npcSettingId)
    {
        // The text needs two names. A missing loser is allowed if npcSettingId leads to Strays,
        // whose name is then used.
        if (winner is null || (loser is null && Strays(npcSettingId) is null))
            return;
        owner.ShowLocalizationFormatToast("TownMultiPvpSiteDetailLayer-SiteConqueredMessage",
            MultiPvpPlayerDisplayInformation.NameOf(owner, winner, lightness: ToastLightness),
            MultiPvpPlayerDisplayInformation.NameOf(owner, loser, npcSettingId, ToastLightness));
    }

    /// <summary>Answers the refusals that mean that the map is no longer as the screen shows it.</summary>
    public static void LeaveIfSiteChanged(this Component owner, ErrorData error)
    {
        // Any other error passes through here without a toast and without leaving the screen.
        if (error.NameType is not (ErrorNameType.KorvaneMultiPvpNotLinkedSiteError or ErrorNameType.KorvaneMultiPvpNotOwnedSiteError
            or ErrorNameType.KorvaneMultiPvpTargetOwnedSiteError))
            return;
        owner.ShowLocalizedToast(error.NameType == ErrorNameType.KorvaneMultiPvpNotLinkedSiteError
            ? "TownMultiPvpSiteDetailLayer-CanNotAttackByLinkSiteMessage"
            : "TownMultiPvpSiteDetailLayer-ChangedSiteMessage");
        ForceUpdate();
        ReturnToMap();
    }

    public static void OpenBattleResult(this Component owner, MultiPvpSiteHistory history)
    {
        // Both sides are built from the history entry, as the names and profiles below come from
        // them and not from the answer.
        var (visitors, hosts) = (MultiPvpTeamCellModel.Of(history, isAttack: true), MultiPvpTeamCellModel.Of(history, isAttack: false));
        var request = new MultiPvpSiteHistoryDetailRequest
        {
            multi_pvp_battle_group_id = Round.BattleGroupId, multi_pvp_battle_log_id = history.multi_pvp_battle_log_id,
        };
        owner.Send(request, response =>
        {
            // Without the map's row there is neither background nor music for the battle, so the
            // view is not opened.
            if (MasterDataManager.Current.MultiPvpMap.FirstOrDefaultWithErrorLog(Round.MapId) is not { } map)
                return;
            // IsWin can be null, which counts as not won. The result is set from the visitors'
            // side, who stand on the left, before the view receives it.
            response.RealtimeBattleResult.SetWin(visitors.IsWin == true);
            ViewDirector.Current.Push("Battle", new MultiPvpBattleProperties
            {
                BattleResult = response,
                OverrideLeftPlayerName = visitors.PlayerName,
                OverrideLeftPlayerProfile = visitors.Player,
                RightPlayerName = hosts.PlayerName,
                RightPlayerProfile = hosts.Player,
                BgResourceId = map.BattleResourceId,
                BgmCue = map.BattleBgmCue,
                IsDefenseByElementBonus = response.site_history_detail.is_first_attack_by_defense,
                IsSelfDefense = hosts.IsMySelf,
            });
        });
    }
}
