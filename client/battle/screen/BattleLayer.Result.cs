/*
 * Chooses, plays and covers or uncovers the result panel. SetResult is the entry: it closes the
 * battle controls, picks a panel by mode and outcome, and keeps it in showingResult, which the log
 * and detail handlers use from then on. InitializeResult wires those handlers.
 */
namespace Korvane.Town.Battle;

// Which panel ends the battle. The layer holds the state "ended" from then on, and "posing" while a portrait has the stage to itself.
public sealed partial class BattleLayer
{
    public ResultEffect successEffect = null!;
    public ResultEffect bossSuccessEffect = null!;
    public ResultEffect failedEffect = null!;
    public ResultFailedTipsEffect failedTipsEffect = null!;
    public Node blockTouchInResult = null!;
    public CommonPushButton nextButton = null!;
    public string resultTagLocalizationKey = "";

    /// <summary>
    /// Null until SetResult has picked a panel, and ShowResult copes with that, since the log can
    /// be opened during the battle.
    /// </summary>
    ResultEffectBase? showingResult;

    string DeckName => Battle.BattleResource.deck_name;

    public void SetResult()
    {
        CloseAvatarDialog();
        SetButton(isClose: false, isSkip: false);
        speedButton.Node.SetActive(false);
        Node.SetState("ended", true);
        // The order counts: guild battles and encore events skip tips even after a loss, and multi
        // PvP has its own panels for both outcomes. Only the remaining modes split into win and
        // loss. The tips panel is no ResultEffect, so it gets no cast.
        showingResult = Battle.GameMode == GameMode.gvg || Battle.IsBattleForEncoreEvent() ? PlayResultWithoutTips()
            : Battle.GameMode == GameMode.multi_pvp ? PlayMultiPvpResult()
            : Context.IsWin ? PlayWin()
            : PlayLoss();
        (showingResult as ResultEffect)?.SetCast([.. RowOf(!Context.IsPlayerRight).Thumbnails.Select(thumbnail => thumbnail.Avatar)]);
        // This takes the winning side, while the music below takes the player's own outcome; the
        // two can differ when the player stands on the right.
        PlayOutcome(Context.IsLeftWin);
        PlayOutcomeBgm(Context.IsWin);
        // Follows the choice of panel, because starting one makes its content visible. If the log
        // is open at that moment, the content has to be hidden again until the log closes.
        ShowResult(!log.IsOpen);
        rankUpHold?.Dispose();
        Engine.Broker.Default.Publish(new ShowBattleResult(Battle.GameMode, Context.IsWin));
    }

    void InitializeResult()
    {
        nextButton.OnClickUp.AddListener(OnClickClose);
        this.WhileShowing<OpenLog>(_ => ShowResult(false));
        this.WhileShowing<CloseLog>(_ => ShowResult(true));
        this.WhileShowing<ClickResultDetail>(_ => OpenResultDetail());
    }

    void ShowResult(bool isShow)
    {
        showingResult?.ChangeShow(isShow);
        blockTouchInResult.SetActive(isShow && showingResult is not null);
        // Reads the blocker set just above. The tips panel counts as having a portrait, whereas a
        // ResultEffect counts only if its portrait is active; with the log open the state is off.
        Node.SetState("posing", blockTouchInResult.ActiveSelf && showingResult is not ResultEffect { HasPortrait: false });
    }

    ResultEffect PlayResultWithoutTips()
    {
        // A win features a sub-unit from the player's side. A loss passes 0, which leaves the
        // panel without portrait and voice.
        var (effect, featured) = Context.IsWin ? (successEffect, GetResultSubUnitId(!Context.IsPlayerRight)) : (failedEffect, 0);
        effect.Play(Context.IsWin, Battle.GameMode, DeckName, featured, tagLocalizationKey: resultTagLocalizationKey);
        return effect;
    }

    ResultEffect PlayMultiPvpResult()
    {
        var isLeft = !Context.IsPlayerRight;
        // A missing name becomes "", which makes the panel hide its name plate.
        var deckName = (isLeft ? Properties.OverrideLeftPlayerName : Properties.RightPlayerName) ?? "";
        if (Context.IsWin)
            successEffect.PlayForMultiPvpWin(deckName, GetResultSubUnitId(isLeft), resultTagLocalizationKey);
        else
            failedEffect.PlayForMultiPvpLose(deckName, SubUnitIdsOf(isLeft), !Context.IsOtherPlayerBattle, resultTagLocalizationKey);
        return Context.IsWin ? successEffect : failedEffect;
    }

    ResultEffect PlayWin()
    {
        // When others' battles are watched, 0 leaves out portrait and voice.
        var featured = Context.IsOtherPlayerBattle ? 0 : GetResultSubUnitId(isAttacker: true);
        if (Battle.GameMode is not (GameMode.boss or GameMode.lesson))
        {
            successEffect.Play(isWin: true, Battle.GameMode, DeckName, featured);
            return successEffect;
        }
        // The drop list serves to mark rare finds. Without it an error is logged, but the panel
        // still plays and shows no find as rare.
        var drops = (Battle as ProduceBossStartResponse)?.Stage?.DropItems;
        if (drops is null)
            Engine.Log.Error("ボス用リザルト演出はProduceStageBase.ItemInfo情報が必要です。");
        // The callback runs when the panel's timeline ends, or when the panel is hidden before
        // that.
        bossSuccessEffect.Play(
            isWin: true, Battle.GameMode, DeckName, featured, Properties.Reward ?? new(), drops, isSkinEnable: true, OnBossSuccessEffect);
        return bossSuccessEffect;
    }

    ResultFailedTipsEffect PlayLoss()
    {
        // Null makes the panel draw its portrait from the player's deck for the mode; the
        // elemental event draws from those who fought.
        failedTipsEffect.Play(Battle.GameMode, Properties.RaidType == RaidType.elemental_event ? SubUnitIdsOf(isPlayer: true) : null);
        return failedTipsEffect;
    }

    /// <summary>
    /// Avatars with id 0 are left out, since 0 stands for nobody in the result panels.
    /// </summary>
    int[] SubUnitIdsOf(bool isPlayer) =>
        [.. Context.Avatars.Where(avatar => avatar.IsPlayer == isPlayer && avatar.SubUnitId != 0).Select(avatar => avatar.SubUnitId)];

    void OnBossSuccessEffect()
    {
        if (Properties.IsStoreReview)
            ComponentLocator.Get<StoreReviewManager>().RequestReview(StoreReviewManager.ShowType.ClearedStage30);
    }

    void OpenResultDetail() => ViewDirector.Push("CommonLiveResultDetail", new Korvane.Common.CommonLiveResultDetailProperties
    {
        BattleResult = Battle,
        IsDefenseLeft = !Context.IsPlayerAttack,
        OverrideLeftPlayerName = Properties.OverrideLeftPlayerName,
        OverrideLeftPlayerProfile = Properties.OverrideLeftPlayerProfile,
        RightPlayerName = Properties.RightPlayerName,
        RightPlayerProfile = Properties.RightPlayerProfile,
        OverrideThumbnailInfo = Properties.OverrideThumbnailInfo,
    });
}
