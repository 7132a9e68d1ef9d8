namespace Korvane.Town.Live.GameEvent;

/// <summary>The gauges that fights together fill. Once one is full it is in the state "max".</summary>
public sealed class GameEventRaidBossResultJackpot : Component
{
    const float GaugeMaxRate = 100;

    public List<Gauge> gauges = [];
    public Text percentageText = null!;
    public Text statusText = null!;
    public CommonPushButton helpButton = null!;

    public void Setup(GameEventRaidBossJackpot jackpot)
    {
        var isMax = jackpot.gauge_progress_list.Any(progress => progress.is_max);
        Node.SetActive(jackpot.enabled);
        Node.SetState("max", isMax);
        percentageText.Set(jackpot.gauge_rate);
        statusText.Value = LocalizationText.Format(isMax ? "events.jackpot.max" : "events.jackpot.filling", jackpot.drop_up_rate);
        foreach (var (index, gauge) in gauges.Index())
        {
            var progress = jackpot.gauge_progress_list.ElementAtOrDefault(index)?.progress ?? 0;
            gauge.Node.SetActive(index == 0 || progress > 0);
            gauge.Value = progress / GaugeMaxRate;
        }
    }

    protected override void OnCreated() => helpButton.OnClickUp.AddListener(() =>
        ComponentLocator.Get<ViewDirector>().Push("CommonDialog", new CommonDialogProperties
        {
            Title = LocalizationText.Get("RaidBossJackpotHelpDialog-Title"),
            Message = LocalizationText.Get("RaidBossJackpotHelpDialog-Message"),
            MessageAlignment = TextAnchor.MiddleLeft,
            Icon = "kettle",
            BackButton = LocalizationText.Get("dialog_button_close"),
        }));
}

/// <summary>The room's troupes by their damage, and a mark for each point that the company has brought.</summary>
public sealed class GameEventRaidBossDamageRanking : Component
{
    [Below, Prototype] public GameEventRaidBossDamageRankingCell damageRankingCellTemplate = null!;
    public List<Node> goCoops = [];

    public void Setup(IGameEventRaidBossBattleResponse response)
    {
        foreach (var (index, player) in response.DamageRankingPlayers.OrderByDescending(player => player.damage).Index())
            damageRankingCellTemplate.Copy(damageRankingCellTemplate.Node.Parent).Setup(player, index + 1);
        foreach (var (index, mark) in goCoops.Index())
            mark.SetActive(index < response.CoopPoint);
    }
}

public sealed class GameEventRaidBossDamageRankingCell : Component
{
    public CommonRankingEmblem rankMark = null!;
    public ProfileThumbnail profileThumbnail = null!;
    public Text playerNameText = null!;
    public Text damageValueText = null!;

    public void Setup(GameEventRaidBossDamageRankingPlayer player, int rank)
    {
        rankMark.Setup(rank);
        profileThumbnail.SetupProfile(player, GameMode.raid);
        playerNameText.Set(player.player_name);
        damageValueText.Set(player.damage);
    }
}

public sealed class GameEventRaidBossSingleDamageScore : Component
{
    public Text damageText = null!;
    public Text maxDamageText = null!;
    public Text rankingText = null!;
    public Node goNewRecord = null!;

    bool isRecord;

    public void Setup(SingleModeModel model, bool isNewRecord)
    {
        isRecord = isNewRecord;
        damageText.Set(model.Damage);
        maxDamageText.Set(model.MaxDamage);
        rankingText.Set(model.DamageRank);
    }

    /// <summary>Shows the mark of a new record, if it is one.</summary>
    public void Celebrate()
    {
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
    int reached;

    public void Setup(IEnumerable<RaidBossDamageRewardGroupData> groups, int receivedBorderline)
    {
        (models, reached) = ([.. groups.Where(group => group.Rewards.Length > 0).OrderBy(group => group.Borderline)], receivedBorderline);
        Node.SetActive(models.Length > 0);
        scroll.Fill<RaidBossSoloRewardItemCell>(cell => cell.Setup(models[cell.Index], isGet: models[cell.Index].Borderline <= reached));
        scroll.Setup(models.Length);
        Follow(0);
    }

    public void Follow(int damagePercentage)
    {
        if (damagePercentage / 100 > reached)
        {
            reached = damagePercentage / 100;
            scroll.Refresh();
            scroll.AnimateScrollToViewIndex(Math.Max(0, Array.FindLastIndex(models, group => group.Borderline < reached)), scrollDuration);
        }
        nextRequiredPercentageText.Value = Array.Find(models, group => group.Borderline > reached) is { } next
            ? LocalizationText.Format("RaidBossSoloRewardGaugeParameterValue", next.Borderline * 100 - damagePercentage)
            : LocalizationText.Get("RaidBossSoloRewardAcquired");
    }
}

public sealed class RaidBossSoloRewardItemCell : InfiniteGridCell
{
    public CommonItemTypeThumbnail itemTypeThumbnail = null!;
    public Text borderText = null!;

    public void Setup(RaidBossDamageRewardGroupData group, bool isGet)
    {
        itemTypeThumbnail.Setup(group.Rewards.OrderByDescending(reward => reward.IsFeatureReward).First());
        itemTypeThumbnail.SetEnableOverlay(isGet);
        borderText.Set(group.Borderline * 100);
    }
}
