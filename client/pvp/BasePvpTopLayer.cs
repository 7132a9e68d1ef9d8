/*
 * Takes a contest's top screen from the challenge to the rewards. A click on a rival arrives as
 * BattleRequestMessage, which the derived layer handles, and BeginFight stores the resulting fight
 * in the properties and holds back rank-ups. PlayResultReward shows what the stored fight brought.
 * When the reward panel is closed, its message leads to EndFight, which clears the fight, releases
 * the hold and refreshes the screen.
 */
namespace Korvane.Town.Live.Pvp;

public sealed class PvpTopProperties : Properties
{
    /// <summary>The last fight, until its rewards have been put away. It outlives a layer that is unloaded meanwhile.</summary>
    public PvpFight? Fight { get; set; }
}

/// <summary>What the top screens of the Pier Duels and the Twilight Cup do alike.</summary>
public abstract class BasePvpTopLayer : ViewLayer<PvpTopProperties>
{
    public PvpPlayerStatus playerStatus = null!;
    public PvpDeckSyncButton syncButton = null!;
    [Below] public List<PvpRivalCell> rivals = [];
    public Text remainingChallengeCountText = null!;
    public CommonPushButton closeButton = null!;
    public CommonPushButton plusButton = null!;
    public CommonPushButton reloadButton = null!;
    public CommonPushButton shopButton = null!;
    public CommonPushButton battlePlayCheckButton = null!;
    public PvpBattleResultReward resultReward = null!;
    public int shopMenuId;

    /// <summary>
    /// Taken by BeginFight, or by PlayResultReward if there is none, and released in EndFight.
    /// </summary>
    Hold? rankUpHold;

    protected abstract string BattlePlayFlagKey { get; }

    /// <summary>
    /// Without a stored setting the battle is shown.
    /// </summary>
    protected bool IsBattlePlay => Settings.GetInt(BattlePlayFlagKey, 1) != 0;

    protected override void InitializeOnce()
    {
        this.WhileOnTop<BattleRequestMessage>(TownBroker.Current, OnBattleRequestMessage);
        this.WhileOnTop<ClickBattleResultRewardDetailMessage>(TownBroker.Current, _ => Properties.Fight?.ShowDetail());
        this.WhileOnTop<StoppedResultRewardScreenMessage>(TownBroker.Current, _ => EndFight());
        closeButton.OnClickUp.AddListener(() => CloseView());
        plusButton.OnClickUp.AddListener(OnClickPlus);
        reloadButton.OnClickUp.AddListener(OnClickReload);
        syncButton.button.OnClickUp.AddListener(OnClickSync);
        shopButton.OnClickUp.AddListener(() => ShopLink.Open(this, ShopMenuType.exchange, shopMenuId));
        battlePlayCheckButton.SetStateOn(IsBattlePlay);
        // The setting is read at the click, not when the listener is added, so each click flips
        // the current value.
        battlePlayCheckButton.OnClickUp.AddListener(() => Settings.SetInt(BattlePlayFlagKey, IsBattlePlay ? 0 : 1));
    }

    /// <summary>
    /// Gets the same action as the button, so agreeing to the suggestion does what a click would.
    /// </summary>
    protected override void OnLayerEnter() => RoutineRunner.Run(syncButton.Suggest(OnClickSync), this);

    protected override void OnLayerAppear() => Refresh();

    protected abstract void Refresh();

    protected abstract void OnBattleRequestMessage(BattleRequestMessage message);

    protected abstract void OnClickPlus();

    protected abstract void OnClickReload();

    protected abstract void OnClickSync();

    protected static void Opens(CommonPushButton button, string viewName) =>
        button.OnClickUp.AddListener(() => ViewDirector.Push(viewName));

    protected void LockReload() => ComponentLocator.Get<RepeatClickLocker>().Lock(reloadButton);

    protected void OnSynced() => this.ShowLocalizedToast("TownPvpTopLayer-ToastMessage-CompletedDeckSync");

    protected void SetupOpponentPlayers(IReadOnlyList<IPvpRankingPlayer> opponents, long ownPower)
    {
        // Goes by the cells, not the opponents: with five cells and three opponents the last two
        // cells are hidden, and opponents beyond the last cell are not shown.
        foreach (var (index, cell) in rivals.Index())
        {
            cell.Node.SetActive(index < opponents.Count);
            if (index < opponents.Count)
                cell.Setup(opponents[index], ownPower);
        }
    }

    /// <summary>Nothing may pop up and give the outcome away from now until the rewards are put away.</summary>
    /// <param name="showResult">For a player who does not watch the shows.</param>
    protected void BeginFight(PvpFight fight, Action showResult)
    {
        (Properties.Fight, rankUpHold) = (fight, this.SuppressRankUp());
        // Either way starts only after the fight is stored, because PlayResultReward finds it
        // nowhere else.
        if (IsBattlePlay)
            fight.Watch();
        else
            showResult();
    }

    protected void PlayResultReward()
    {
        // Does nothing without a stored fight, with a result that is no IPvpBattleResponse, or
        // while the panel is already up.
        if (Properties.Fight?.Result is not IPvpBattleResponse response || resultReward.IsPlaying)
            return;
        // A screen that was unloaded meanwhile has lost its own.
        rankUpHold ??= this.SuppressRankUp();
        // Hidden until EndFight, so that this button cannot close the screen under the rewards.
        closeButton.Node.SetActive(false);
        resultReward.Play(response);
    }

    void EndFight()
    {
        // Cleared before Refresh, so that a call of PlayResultReward from there finds nothing to
        // play a second time.
        Properties.Fight = null;
        rankUpHold?.Dispose();
        // A disposed hold left here would keep PlayResultReward from taking a new one.
        rankUpHold = null;
        closeButton.Node.SetActive(true);
        Refresh();
    }
}
