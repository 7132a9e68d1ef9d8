/*
 * Holds the panels beside the raid boss's gauge: the jackpot, the room's ranking, and the solo
 * score with its rewards. Setup shows them as they are before any of this fight's damage. Follow
 * then moves the ranking, the score and the reward scroll as the gauge drains; the first two take
 * a share from 0 to 1, the scroll a damage percentage. The jackpot fills by its own tween, and the
 * ranking and the score hold back their outcome until Reveal.
 */
namespace Korvane.Town.Live.GameEvent;

/// <summary>The gauges that fights together fill. Once one is full it is in the state "max".</summary>
public sealed class GameEventRaidBossResultJackpot : Component
{
    const float GaugeMaxRate = 100;

    public List<Gauge> gauges = [];
    public Text percentageText = null!;
    public Text statusText = null!;
    public CommonPushButton helpButton = null!;
    public float duration = 0.7f;

    GameEventRaidBossJackpot model = new();

    /// <summary>Shows empty gauges, until <see cref="Fill"/>.</summary>
    public void Setup(GameEventRaidBossJackpot jackpot)
    {
        model = jackpot;
        Node.SetActive(jackpot.enabled);
        // The model is set first, since ProgressOf reads it. The first gauge is on even at zero;
        // later ones need some progress.
        foreach (var (index, gauge) in gauges.Index())
            gauge.Node.SetActive(index == 0 || ProgressOf(index) > 0);
        Show(0);
    }

    public void Fill() => Tweens.Progress(this, duration, Show);

    protected override void OnCreated() => helpButton.OnClickUp.AddListener(() =>
    {
        var help = Questions.Notice("RaidBossJackpotHelpDialog-Title", LocalizationText.Get("RaidBossJackpotHelpDialog-Message"), "kettle");
        help.MessageAlignment = TextAnchor.MiddleLeft;
        help.Push();
    });

    /// <summary>
    /// A gauge without an entry in the list counts as 0.
    /// </summary>
    int ProgressOf(int gauge) => model.gauge_progress_list.ElementAtOrDefault(gauge)?.progress ?? 0;

    void Show(float share)
    {
        // The "max" state waits for the end of the tween, even if a gauge was full from the start.
        var isMax = share >= 1 && model.gauge_progress_list.Any(progress => progress.is_max);
        Node.SetState("max", isMax);
        percentageText.Set((int)(model.gauge_rate * share));
        statusText.Value = LocalizationText.Format(isMax ? "events.jackpot.max" : "events.jackpot.filling", model.drop_up_rate);
        // Progress 60 at half the tween gives 60 * 0.5 / 100 = 0.3.
        foreach (var (index, gauge) in gauges.Index())
            gauge.Value = ProgressOf(index) * share / GaugeMaxRate;
    }
}

/// <summary>The room's troupes by their damage, and a mark for each point that the company has brought.</summary>
public sealed class GameEventRaidBossDamageRanking : Component
{
    [Below, Prototype] public GameEventRaidBossDamageRankingCell damageRankingCellTemplate = null!;
    public Text coopText = null!;
    public List<Node> goCoops = [];

    readonly List<GameEventRaidBossDamageRankingCell> cells = [];
    int coopPoint;

    public void Setup(IGameEventRaidBossBattleResponse response)
    {
        coopPoint = response.CoopPoint;
        coopText.Node.SetActive(coopPoint > 0);
        // Places follow the sorted order, so equal damage still gets different places: 900, 500,
        // 500 become 1, 2, 3.
        foreach (var (index, player) in response.DamageRankingPlayers.OrderByDescending(player => player.damage).Index())
        {
            cells.Add(damageRankingCellTemplate.Copy(damageRankingCellTemplate.Node.Parent));
            cells[^1].Setup(player, index + 1);
        }
    }

    /// <param name="share">How much of the damage the gauge has shown.</param>
    public void Follow(double share) => cells.ForEach(cell => cell.Follow(share));

    public void Reveal()
    {
        cells.ForEach(cell => cell.rankMark.Node.SetActive(true));
        // With 2 points and 4 marks, the first two are switched on.
        foreach (var (index, mark) in goCoops.Index())
            mark.SetActive(index < coopPoint);
    }
}

public sealed class GameEventRaidBossDamageRankingCell : Component
{
    public CommonRankingEmblem rankMark = null!;
    public ProfileThumbnail profileThumbnail = null!;
    public Text playerNameText = null!;
    public Text damageValueText = null!;

    long damage;

    public void Setup(GameEventRaidBossDamageRankingPlayer player, int rank)
    {
        damage = player.damage;
        Node.SetState(States.On, player.player_id == PlayerEntity.PlayerId);
        rankMark.Setup(rank);
        // The place is kept back until the ranking's Reveal.
        rankMark.Node.SetActive(false);
        profileThumbnail.SetupProfile(player, GameMode.raid);
        playerNameText.Set(player.player_name);
        Follow(0);
    }

    /// <summary>
    /// The cast drops the fraction: 1001 at 0.5 shows 500, and a share of 1 shows 1001.
    /// </summary>
    public void Follow(double share) => damageValueText.Set((long)(damage * share));
}

/// <summary>This fight's damage. The record and the place that it has brought are shown last, in the state "told".</summary>
public sealed class GameEventRaidBossSingleDamageScore : Component
{
    public Text damageText = null!;
    public Text maxDamageText = null!;
    public Text rankingText = null!;
    public Node goNewRecord = null!;

    long damage;
    bool isRecord;

    public void Setup(SingleModeModel model, bool isNewRecord)
    {
        (damage, isRecord) = (model.Damage, isNewRecord);
        maxDamageText.Set(model.MaxDamage);
        rankingText.Set(model.DamageRank);
        Follow(0);
    }

    /// <inheritdoc cref="GameEventRaidBossDamageRanking.Follow"/>
    public void Follow(double share) => damageText.Set((long)(damage * share));

    public void Reveal()
    {
        Node.SetState("told", true);
        goNewRecord.SetActive(isRecord);
        if (isRecord)
            SeType.GameEventResultScore.Play();
    }
}

/// <summary>The prize of each lap, ticked off as the gauge passes it.</summary>
public sealed class RaidBossResultSoloRewardScroll : Component
{
    public InfiniteGridScroll scroll = null!;
    public Text nextRequiredPercentageText = null!;
    public float scrollDuration = 0.15f;

    RaidBossDamageRewardGroupData[] models = [];
    /// <summary>
    /// The highest lap reached, in whole laps of 100 percent. It starts from what was received
    /// before, so a weaker fight ticks nothing new.
    /// </summary>
    int reached;

    public void Setup(IEnumerable<RaidBossDamageRewardGroupData> groups, int receivedBorderline)
    {
        (models, reached) = ([.. groups.Where(group => group.Rewards.Length > 0).OrderBy(group => group.Borderline)], receivedBorderline);
        Node.SetActive(models.Length > 0);
        // The callback reads reached each time it runs, so Refresh in Follow can tick the new
        // laps.
        scroll.Fill<RaidBossSoloRewardItemCell>(cell => cell.Setup(models[cell.Index], isGet: models[cell.Index].Borderline <= reached));
        scroll.Setup(models.Length);
        Follow(0);
    }

    public void Follow(int damagePercentage)
    {
        // Integer division counts only whole laps: 250 gives 2.
        if (damagePercentage / 100 > reached)
        {
            reached = damagePercentage / 100;
            scroll.Refresh();
            scroll.GetCellList().OfType<RaidBossSoloRewardItemCell>()
                .FirstOrDefault(cell => cell.Node.ActiveSelf && models[cell.Index].Borderline == reached)?.getAnimation.PlayAnimation();
            // Scrolls to the last reward below the new lap. With borders 1, 2, 4 and lap 4 that is
            // index 1. FindLastIndex gives -1 when there is none, hence the floor of 0.
            scroll.AnimateScrollToViewIndex(Math.Max(0, Array.FindLastIndex(models, group => group.Borderline < reached)), scrollDuration);
        }
        // models is sorted, so the first border above reached is the nearest. For border 3 at 250
        // percent the text says 50.
        nextRequiredPercentageText.Value = Array.Find(models, group => group.Borderline > reached) is { } next
            ? LocalizationText.Format("RaidBossSoloRewardGaugeParameterValue", next.Borderline * 100 - damagePercentage)
            : LocalizationText.Get("RaidBossSoloRewardAcquired");
    }
}

public sealed class RaidBossSoloRewardItemCell : InfiniteGridCell
{
    public CommonItemTypeThumbnail itemTypeThumbnail = null!;
    public Text borderText = null!;
    public Tween getAnimation = null!;

    public void Setup(RaidBossDamageRewardGroupData group, bool isGet)
    {
        // First needs at least one reward, which holds because the scroll's Setup drops groups
        // without any. A featured reward is preferred.
        itemTypeThumbnail.Setup(group.Rewards.OrderByDescending(reward => reward.IsFeatureReward).First());
        itemTypeThumbnail.SetEnableOverlay(isGet);
        borderText.Set(group.Borderline * 100);
    }
}
