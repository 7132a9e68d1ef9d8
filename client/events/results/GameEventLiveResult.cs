using Korvane.Common;

namespace Korvane.Town.Live.GameEvent;

/// <summary>The result's page. It is in the state of its type; its timeline brings it in, and then the kind's own part plays.</summary>
public sealed class GameEventLiveResult : Component
{
    public Timeline resultTimeline = null!;
    public Particles titleParticle = null!;
    public AvatarLargeMask performer = null!;
    public Text questNameText = null!;
    public Text clearTurnText = null!;
    public GameEventBattleScore battleScore = null!;
    public Text centerExpText = null!;
    public Text rankText = null!;
    public Gauge rankGauge = null!;
    public InfiniteGridScroll rewardScroll = null!;

    /// <summary>Says why there are no finds.</summary>
    public Text noRewardText = null!;

    /// <summary>Fills the page of a kind that has no part of its own.</summary>
    public Node plainRoot = null!;

    public List<AvatarThumbnail> castFaces = [];
    [Below] public List<GameEventResultPart> parts = [];

    GameEventResultPart? part;
    bool hasEntered;
    bool mayEnterUnits;

    public bool IsDone => hasEntered && part?.IsDone != false;

    public void Setup(GameEventLiveResultType type, GameEventLiveResultProperties result)
    {
        var (response, skip) = (result.BattleResponse, result.SkipResult);
        var battle = response?.BattleResult ?? new()
        {
            drop_items = skip!.drop_items, item_gain_bonus_rates = skip.item_gain_bonus_rates,
            before_exp = skip.before_exp, after_exp = skip.after_exp,
        };
        Node.SetState($"{type}", true);
        titleParticle.Node.SetActive(type != GameEventLiveResultType.Lose);
        questNameText.Set(result.QuestName ?? "");
        battleScore.Setup(battle.has_clear_turn, (RaidBattleScore)battle.battle_score);
        clearTurnText.Value = skip is not null ? LocalizationText.Format("events.result.skipped", skip.execution_count)
            : battle.has_clear_turn ? LocalizationText.Format("events.result.turn", battle.clear_turn)
            : result.OverridePlayerName ?? "";
        SetupExp(battle.after_exp - battle.before_exp);
        SetupReward(battle, response);
        SetupCast(response, type == GameEventLiveResultType.Lose);

        part = type == GameEventLiveResultType.Lose ? null : parts.Find(one => one.RaidType == response?.RaidType);
        parts.ForEach(one => one.Node.SetActive(one == part));
        plainRoot.SetActive(part is null);
        part?.Setup(EntityRepository.Get<GameEventEntity>().FindOrNull(response!.RaidId, response.RaidType, response.RaidMode), response);
    }

    public void Play()
    {
        resultTimeline.Stopped.AddListener(() =>
        {
            hasEntered = true;
            part?.StartAnimation();
        });
        resultTimeline.Play();
    }

    public void SkipAnimation()
    {
        if (hasEntered)
        {
            if (!IsDone)
                part!.SkipAnimation();
            return;
        }
        resultTimeline.Time = resultTimeline.Duration;
        resultTimeline.Evaluate();
        resultTimeline.Stop();
    }

    // Whoever the stubs have brought waits at the door until everything has been shown.
    protected override void OnUpdate()
    {
        if (mayEnterUnits || !IsDone || this.IsShowingItemToast())
            return;
        mayEnterUnits = true;
        this.AllowUnitEntrance();
    }

    void SetupExp(long gained)
    {
        var player = EntityRepository.Get<PlayerEntity>();
        centerExpText.Node.SetActive(gained > 0);
        centerExpText.Set(gained);
        rankText.Set(player.Player.rank);
        rankGauge.Value = player.Player.AmountNextRank;
    }

    void SetupReward(GameEventBattleResult battle, IGameEventBattleResponse? response)
    {
        var boss = response?.RaidType == RaidType.raid_boss ? RaidType.raid_boss.ToGameEvent(response.RaidId).AsRaidBoss() : null;
        ItemUpdatedItem[] finds = battle.score_reward.type == 0 ? battle.drop_items : [.. battle.drop_items, battle.score_reward];
        noRewardText.Node.SetActive(finds.Length == 0);
        noRewardText.SetLocalizationKey(boss is null ? "events.result.nothing" : "events.result.relieved");
        rewardScroll.Fill<GameEventLiveResultRewardIcon>(icon =>
        {
            var find = finds[icon.Index];
            var rate = battle.item_gain_bonus_rates.FirstOrDefault(bonus => bonus.item_type == find.type && bonus.item_id == find.id)?.rate;
            if (find == battle.score_reward)
                icon.Setup(find, LocalizationText.Get("AllCapsScoreBonus"));
            else if ((ItemType)find.type == boss?.EpicItemType && find.id == boss.EpicItemId)
                icon.Setup(find, LocalizationText.Get("battle.rare"));
            else
                icon.Setup(find, rate > 0 ? LocalizationText.Format("events.bonus.percent", rate * 100) : null);
        });
        rewardScroll.Setup(finds.Length);
    }

    void SetupCast(IGameEventBattleResponse? response, bool isLost)
    {
        var cast = response is null
            ? new GameEventSoloMyself().Deck.units.Where(unit => !unit.IsEmpty).ToList()
            : [.. response.BattleResult.battle_log.attack_unit_deck.forward_units
                .OrderByDescending(unit => unit.owner_id == PlayerEntity.PlayerId)
                .Select(unit => new GameEventPlayerDeckUnit(unit.avatar_id, unit.unit_id))];
        if (cast.Count > 0 && performer.Node.ActiveSelf)
            performer.Setup(cast[0].unit_id, faceType: isLost ? AvatarLargeMask.FaceType.Sad : AvatarLargeMask.FaceType.Happy);
        foreach (var (index, face) in castFaces.Index())
        {
            face.Node.SetActive(index < cast.Count);
            if (index < cast.Count)
                face.Setup(cast[index].ThumbnailModel);
        }
    }
}

public sealed class GameEventLiveResultRewardIcon : InfiniteGridCell
{
    public CommonItemTypeThumbnail thumbnail = null!;
    public Node bonusMarker = null!;
    public Text bonusLabelText = null!;

    /// <param name="mark">What is special about it, if anything.</param>
    public void Setup(ItemUpdatedItem find, string? mark)
    {
        var type = (ItemType)find.type;
        thumbnail.Setup(type, find.id, find.after_quantity - find.before_quantity, roundQuantity: type == ItemType.money);
        bonusMarker.SetActive(mark is not null);
        bonusLabelText.Value = mark ?? "";
    }
}
