/*
 * Holds a rise in player rank until the screen is free, then celebrates it with its rewards. A
 * PlayerRankUpMessage, or a rank that an earlier run left in the settings, reaches StandbyShow,
 * which merges it into waiting and keeps a single StandbyShowRoutine going. That routine waits,
 * clears the stored rank, calls Appear and fills the screen through SetupUI. The grid cells read
 * rewardModels by index, so the array must be replaced before gridScroll.Setup.
 */
namespace Korvane.Common;

/// <summary>Celebrates a new player rank, with what it has opened and what the next one will. Rises that wait are shown as one.</summary>
public sealed class RankUp : Presenter
{
    public Text beforeRankText = null!;
    public Text afterRankText = null!;
    public AvatarLargeMask avatarLarge = null!;
    public Node goRankUpReward = null!;
    public Text rankUpRewardText = null!;
    public InfiniteGridScroll gridScroll = null!;
    public Node limitRankRoot = null!;
    public Text rankUpConditionText = null!;

    readonly Holders suppressors = new();
    readonly RoutineSlot standbyRunner = new();
    RankUpRewardModel[] rewardModels = [];
    (int Before, int After) waiting;

    public bool IsStandbyShow => standbyRunner.IsRunning;
    public bool IsSuppress => suppressors.Any;
    public IReadOnlyList<RankUpRewardModel> RewardModels => rewardModels;

    public void StandbyShow(int beforeRank, int afterRank)
    {
        // While a rise is waiting, its first Before stays and After moves on: 10 to 11 followed by
        // 11 to 13 becomes 10 to 13.
        waiting = (IsStandbyShow ? waiting.Before : beforeRank, afterRank);
        KeepBeforeRank(waiting.Before);
        if (!IsStandbyShow)
            standbyRunner.Start(this, StandbyShowRoutine());
    }

    public void PlayUnlockEffect()
    {
        // The flags are set before the message goes out, because the cells on screen read them
        // when they answer it. Locked models get the flag too, but their cells ignore it.
        foreach (var model in rewardModels)
            model.IsPlayEffect = true;
        Broker.Default.Publish(new PlayPlayerRankUpRewardEffectMessage());
    }

    public override void OnClickClose()
    {
        VoiceExtensions.Stop(channel: -1);
        // This message goes out before Disappear, the one below after it, when OnScreen is already
        // null.
        Broker.Default.Publish(new ClosePlayerRankUpEffectMessage());
        Disappear();
        Broker.Default.Publish(new HidePlayerRankUpMessage());
    }

    /// <summary>Reports each band of ranks once on this device, and only a higher one than before.</summary>
    public static void SendAttributionEvent(int playerRank)
    {
        var band = playerRank >= 40 ? EventStatus.PlayerRankHigh
            : playerRank >= 30 ? EventStatus.PlayerRankMiddle
            : EventStatus.PlayerRankLow;
        // Ranks 15 to 29 fall in the low band, and below 15 nothing is sent. The comparison needs
        // the numeric values of the three bands to rise with the rank.
        if (playerRank < 15 || (int)band <= Settings.GetInt(PlayerPrefsKeys.AttributionPlayerRank))
            return;
        AttributionEventTracker.SendEvent(band);
        Settings.SetInt(PlayerPrefsKeys.AttributionPlayerRank, (int)band);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        On<PlayerRankUpMessage>(message => StandbyShow(message.BeforeRank, message.AfterRank));
        On<PlayerRankUpMessage>(message => SendAttributionEvent(message.AfterRank));
        On<PlayerRankUpSuppressMessage>(message => suppressors.Set(message.Publisher, message.IsSuppress));
        gridScroll.Fill<RankUpRewardCell>(cell => cell.Setup(rewardModels[cell.Index]));

        // The game may have been closed before its moment came.
        if (Settings.GetInt(PlayerPrefsKeys.RankBeforeRise) is > 0 and var before
            && EntityRepository.GetOrNull<PlayerEntity>()?.Player.rank is { } rank && rank > before)
            StandbyShow(before, rank);
    }

    /// <summary>
    /// 0 means that no rise is waiting, since OnCreated resumes only from a rank above 0.
    /// </summary>
    static void KeepBeforeRank(int rank)
    {
        Settings.SetInt(PlayerPrefsKeys.RankBeforeRise, rank);
        Settings.Save();
    }

    IEnumerator StandbyShowRoutine()
    {
        // The answer that brought the rise may bring more, and its sender may yet ask for a wait.
        yield return null;
        yield return Wait.Until(() => IsStandbyView && OnScreen is null && !IsSuppress && !IsBattleScene);
        // Cleared only after the wait, so that a game closed during it finds the rank again at the
        // next start, and one closed later does not celebrate twice.
        KeepBeforeRank(0);
        Appear(VoicePlayType.PlayerRankup);
        SetupUI(waiting.Before, waiting.After);
        Broker.Default.Publish(new ShowPlayerRankUpMessage());
    }

    void SetupUI(int beforeRank, int afterRank)
    {
        beforeRankText.Set(beforeRank);
        afterRankText.Set(afterRank);
        avatarLarge.SetupFavorite(AvatarLargeMask.FaceType.Happy);
        var note = LimitNote(afterRank);
        limitRankRoot.SetActive(note is not null);
        rankUpConditionText.SetDirectText(note);

        // Takes the ranks gained and the one after them: from 10 to 12, bonuses of 11 and 12 are
        // open and those of 13 locked. False sorts before true, so the open ones come first.
        rewardModels = [.. MasterDataManager.Current.PlayerRankBonus
            .Where(bonus => beforeRank < bonus.Rank && bonus.Rank <= afterRank + 1)
            .Select(bonus => new RankUpRewardModel(bonus, isLock: bonus.Rank > afterRank)).OrderBy(model => model.IsLock)];
        // Looking at the first model is enough because of that order; an empty array counts as
        // nothing gained.
        var hasGained = rewardModels is [{ IsLock: false }, ..];
        ComponentLocator.Get<BgmSwitcher>().PlayInterlude("PlayerRankUp");
        (hasGained ? SeType.RankUpPlayerWithBonusReward : note is null ? SeType.RankUpPlayer : SeType.PlayerRankLimit).Play();
        rankUpRewardText.SetLocalizationKey(hasGained ? "rankup.opened" : "rankup.next");
        goRankUpReward.SetActive(rewardModels.Length > 0);
        gridScroll.Setup(rewardModels.Length);
        gridScroll.ScrollToTop();
    }

    /// <summary>
    /// Null means that the player can simply go on to the next rank. A cap with an evolution
    /// condition is checked first, then whether the master data has a row for rank + 1.
    /// </summary>
    static string? LimitNote(int rank)
    {
        var (tables, player) = (MasterDataManager.Current, EntityRepository.Get<PlayerEntity>().Player);
        if (rank == player.RankCap && player.EvolutionCondition is { } condition)
            return LocalizationText.Format("rankup.capped", tables.ProduceStage.FirstOrDefaultWithErrorLog(condition.StageId)?.Name);
        return tables.PlayerRank.Any(row => row.Rank == rank + 1) ? null : LocalizationText.Get("rankup.highest");
    }
}
