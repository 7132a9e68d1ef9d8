/*
 * Runs the top screen of the duels. Refresh redraws it from PvpEntity after an answer or a deck
 * message, and a first request is sent when the entity holds no player yet. A challenge goes from
 * OnBattleRequestMessage through the server's answer to OnPvpBattleResponse, which begins the
 * fight or says that there is none. PlayResultReward follows the fight and is also called when the
 * battle view is popped.
 */
using Korvane.Common;
using Korvane.Town.Battle;

namespace Korvane.Town.Live.Pvp;

public sealed class TownPvpTopLayer : BasePvpTopLayer
{
    public CommonPushButton rankingRewardButton = null!;
    public CommonPushButton historyButton = null!;
    public CommonItemIcon medalIcon = null!;
    public Text medalCountText = null!;

    protected override string BattlePlayFlagKey => PlayerPrefsKeys.PvpBattlePlayFlag;

    static PvpEntity Duels => EntityRepository.Get<PvpEntity>();

    protected override void InitializeOnce()
    {
        base.InitializeOnce();
        this.WhileShown<UpdatePvpDeckMessage>(Broker.Default, _ => Refresh());
        Opens(rankingRewardButton, "TownPvpRankingRewardDialog");
        Opens(historyButton, "TownPvpRecordDialog");
        // An errand's link comes here without the menu's request.
        if (Duels.PvpPlayer is null)
            this.SendFirst(new PvpRequest(), _ => Refresh());
    }

    /// <summary>Only the gallery opens it with a fight in hand.</summary>
    protected override void OnLayerAppearOnce() => PlayResultReward();

    protected override void OnLayerResumeFrom(string viewName, Properties? properties)
    {
        if (properties is PopBattleProperties)
            PlayResultReward();
    }

    protected override void Refresh()
    {
        var medalId = CommonSettingType.pvp_point_id.ToValue();
        medalIcon.Setup(ItemType.medal, medalId);
        medalCountText.Format(ItemType.medal.ToPossession(medalId));
        remainingChallengeCountText.Format(Duels.ChallengeOverview.remaining_challenge_count);
        SetupOpponentPlayers(Duels.OpponentPlayers, Duels.PvpPlayer?.attack_deck_total_battle_point ?? 0);
        // Medals, tries and rivals can be drawn without the player's record; the status and the
        // sync button wait until an answer brings it.
        if (Duels.PvpPlayer is not { } own)
            return;
        playerStatus.Setup(own);
        // A sync would gain when either deck is stronger than its stored power, as 5200 against
        // 5000. A missing deck gives null, and a comparison with null is false.
        syncButton.Setup(own.LastSyncAt, GameMode.pvp_attack.PlayerDeck()?.TotalBattlePoint > own.attack_deck_total_battle_point
            || GameMode.pvp_defense.PlayerDeck()?.TotalBattlePoint > own.defense_deck_total_battle_point);
    }

    /// <summary>
    /// Without tries the click leads to the purchase dialog. A rival who is no longer among the
    /// stored opponents is not challenged: Array.Find gives null and nothing is sent.
    /// </summary>
    protected override void OnBattleRequestMessage(BattleRequestMessage message)
    {
        if (Duels.ChallengeOverview.remaining_challenge_count == 0)
            OnClickPlus();
        else if (Array.Find(Duels.OpponentPlayers, message.Names) is { } rival)
            this.Send(
                new PvpBattleRequest
                {
                    target_player_id = message.PlayerId,
                    target_ranking = message.Ranking,
                    target_world_id = message.WorldId,
                },
                response => OnPvpBattleResponse(response, rival));
    }

    protected override void OnClickPlus() => ViewDirector.Push(
        "CommonAddCountUsingBankDialog",
        new CommonAddCountUsingBankDialogProperties { DialogType = CommonAddCountUsingBankDialogLayer.DialogType.PvpBattle });

    protected override void OnClickReload()
    {
        // Locked before the request goes out, so that further clicks do not send more of them.
        LockReload();
        this.Send(new PvpRequest(), _ => Refresh());
    }

    protected override void OnClickSync() => this.Send(new PvpDeckSyncRequest(), _ => OnSynced());

    void OnPvpBattleResponse(PvpBattleResponse response, PvpRankingPlayer rival)
    {
        // The server may answer without a fight; returning here keeps such a response from
        // reaching BeginFight.
        if (!response.is_battle_executed)
        {
            ViewDirector.Push("CommonDialog", new CommonDialogProperties
            {
                ViewName = "BattleConfirmViewName",
                Icon = "duel",
                Title = LocalizationText.Get("TownPvpTopLayer-BattleConfirmDialog-Title"),
                Message = LocalizationText.Get("TownPvpTopLayer-BattleConfirmDialog-Message"),
                BackButton = LocalizationText.Get("dialog_button_close"),
            });
            return;
        }
        BeginFight(new(response, rival, IsAttack: true), PlayResultReward);
    }
}
