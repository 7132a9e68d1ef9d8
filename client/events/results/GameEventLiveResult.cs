/*
 * Fills and plays the page that follows a battle or a skipped quest. Setup comes first: it brings
 * either outcome into one battle result, fills the page from it and picks the part that matches
 * the event's kind. Play then runs Enter, which lets the timeline and the finds finish before it
 * starts that part. SkipAnimation hurries whichever of the two is running. OnUpdate watches IsDone
 * and then lets the waiting units in.
 */
using Korvane.Common;

namespace Korvane.Town.Live.GameEvent;

/// <summary>
/// The result's page, in the states of its type and of the event's kind. Its timeline brings it in, the finds pop up one by one, and
/// then the kind's own part plays.
/// </summary>
public sealed class GameEventLiveResult : Component
{
    public Timeline resultTimeline = null!;
    public Particles titleParticle = null!;
    public UITextureLoader place = null!;
    public AvatarLargeMask performer = null!;
    public AvatarLargeMask opponent = null!;
    public Text questNameText = null!;
    public Text clearTurnText = null!;
    public GameEventBattleScore battleScore = null!;
    public GameEventRewardCountUpAnimation centerExpText = null!;
    public Text rankText = null!;
    public Gauge rankGauge = null!;
    public InfiniteGridScroll rewardScroll = null!;
    public float secondsBetweenFinds = 0.1f;

    /// <summary>Says why there are no finds.</summary>
    public Text noRewardText = null!;

    /// <summary>Fills the page of a kind that has no part of its own.</summary>
    public Node plainRoot = null!;

    public List<AvatarThumbnail> castFaces = [];
    [Below] public List<GameEventResultPart> parts = [];

    GameEventResultPart? part;
    GameEventLiveResultRewardIcon[] unseenFinds = [];
    bool isHurried;
    bool hasEntered;
    bool mayEnterUnits;

    /// <summary>
    /// With no part, part?.IsDone is null, and null != false is true, so the page is done as soon
    /// as the entrance is.
    /// </summary>
    public bool IsDone => hasEntered && part?.IsDone != false;

    /// <summary>
    /// Without a BattleResponse, both SkipResult and SkippedQuest must be set, since the page is
    /// then filled from them.
    /// </summary>
    public void Setup(GameEventLiveResultType type, GameEventLiveResultProperties result)
    {
        var (response, skip, isLost) = (result.BattleResponse, result.SkipResult, type == GameEventLiveResultType.Lose);
        // A skip is put into the shape of a battle result, so that the steps below need only one
        // path. Fields not named here keep their defaults.
        var battle = response?.BattleResult ?? new()
        {
            drop_items = skip!.drop_items, item_gain_bonus_rates = skip.item_gain_bonus_rates,
            before_exp = skip.before_exp, after_exp = skip.after_exp,
        };
        var kind = response?.RaidType ?? result.SkippedQuest!.RaidType;
        Node.SetKind(kind);
        Node.SetState($"{type}", true);
        Node.SetState("again", !battle.is_first_clear_reward && kind == RaidType.tower);
        place.ShowPlaceOf(response is null ? result.SkippedQuest!.RaidId : EventIdOf(response));
        titleParticle.Node.SetActive(!isLost);
        questNameText.Set(result.QuestName ?? "");
        battleScore.Setup(battle.has_clear_turn, (RaidBattleScore)battle.battle_score);
        clearTurnText.Value = skip is not null ? LocalizationText.Format("events.result.skipped", skip.execution_count)
            : battle.has_clear_turn ? LocalizationText.Format("events.result.turn", battle.clear_turn)
            : result.OverridePlayerName ?? "";
        SetupExp(battle.after_exp - battle.before_exp);
        SetupReward(battle, response);
        SetupCast(response, isLost);
        // A skip names its opponent in SkippedQuest, so the battle log is searched only without
        // one. The last argument is the opponent's win, which is the player's loss.
        SetupOpponent(result.SkippedQuest?.AvatarId ?? StarAmong(battle.battle_log.defense_unit_deck), isLost);

        // A skip has no response, and a kind compared with null does not match, so it gets no
        // part; nor does a loss.
        part = isLost ? null : parts.Find(one => one.RaidType == response?.RaidType);
        parts.ForEach(one => one.Node.SetActive(one == part));
        plainRoot.SetActive(part is null);
        part?.Setup(EntityRepository.Get<GameEventEntity>().FindOrNull(response!.RaidId, response.RaidType, response.RaidMode), response);
    }

    /// <param name="wasTold">See <see cref="GameEventResultPart.WasTold"/>.</param>
    public void Play(bool wasTold)
    {
        isHurried = wasTold;
        // The part must know this before Enter starts it, since it reads WasTold while it plays.
        part?.WasTold = wasTold;
        RoutineRunner.Run(Enter(), this);
    }

    public void SkipAnimation()
    {
        // During the entrance a skip only sets the flag, which Enter reads at its next check.
        // Afterwards an unfinished page implies a part, so part is not null there.
        if (!hasEntered)
            isHurried = true;
        else if (!IsDone)
            part!.SkipAnimation();
    }

    // Whoever the stubs have brought waits at the door until everything has been shown.
    protected override void OnUpdate()
    {
        if (mayEnterUnits || !IsDone || this.IsShowingItemToast())
            return;
        mayEnterUnits = true;
        this.AllowUnitEntrance();
    }

    // The answer of Daily Lights names no event, but its request named the quest.
    static int EventIdOf(IGameEventBattleResponse response) => response is GameEventElementalEventQuestQuickStartResponse lights
        ? MasterDataManager.Current.ElementalEventQuest.FirstOrDefaultWithErrorLog(lights.Request.quest_id)?.Area?.ElementalEventId ?? 0
        : response.RaidId;

    static int StarAmong(BattleUnitDeck opponents) => opponents.forward_units is [var star, ..]
        ? MasterDataManager.Current.RaidNpc.FirstOrDefaultWithErrorLog(star.unit_id)?.ThumbnailId ?? 0
        : 0;

    IEnumerator Enter()
    {
        resultTimeline.Play();
        yield return Wait.Until(() => isHurried || !resultTimeline.IsPlaying);
        // Puts the timeline at its end before stopping it, so a hurried entrance leaves the same
        // picture as a full one.
        resultTimeline.Time = resultTimeline.Duration;
        resultTimeline.Evaluate();
        resultTimeline.Stop();
        // TakeWhile is lazy and asks again before each find, so a skip after the third of eight
        // leaves five that do not pop in. Unhurried, eight finds take about 0.8 seconds at the
        // default gap.
        foreach (var find in unseenFinds.TakeWhile(_ => !isHurried))
        {
            find.PopIn();
            yield return Wait.Seconds(secondsBetweenFinds);
        }
        if (isHurried)
        {
            // Finishes the finds that were rewound but not played, which would otherwise stay as
            // Rewind left them.
            Array.ForEach(unseenFinds, find => find.popIn.SkipAnimation());
            centerExpText.Complete();
        }
        // Set before the part starts, so that a skip from here on goes to the part.
        hasEntered = true;
        part?.StartAnimation();
    }

    void SetupExp(long gained)
    {
        var player = EntityRepository.Get<PlayerEntity>().Player;
        centerExpText.Node.SetActive(gained > 0);
        centerExpText.SetTo(gained);
        rankText.Set(player.rank);
        rankGauge.Value = player.AmountNextRank;
    }

    void SetupReward(GameEventBattleResult battle, IGameEventBattleResponse? response)
    {
        var boss = response?.RaidType == RaidType.raid_boss ? RaidType.raid_boss.ToGameEvent(response.RaidId).AsRaidBoss() : null;
        // A score reward of type 0 means there is none; otherwise it is listed after the drops.
        ItemUpdatedItem[] finds = battle.score_reward.type == 0 ? battle.drop_items : [.. battle.drop_items, battle.score_reward];
        noRewardText.Node.SetActive(finds.Length == 0);
        noRewardText.SetLocalizationKey(boss is null ? "events.result.nothing" : "events.result.relieved");
        rewardScroll.Fill<GameEventLiveResultRewardIcon>(icon => icon.Setup(
            finds[icon.Index], MarkOf(finds[icon.Index]), IsRare(finds[icon.Index])));
        rewardScroll.Setup(finds.Length);
        unseenFinds = [.. rewardScroll.GetCellList().Where(cell => cell.Node.ActiveSelf).Cast<GameEventLiveResultRewardIcon>()];
        // Setting up an icon leaves it in its finished look, so only the cells active now are
        // rewound to pop in.
        Array.ForEach(unseenFinds, find => find.popIn.Rewind());

        bool IsRare(ItemUpdatedItem find) => find.ItemType == boss?.EpicItemType && find.id == boss.EpicItemId;

        // One mark per find, in this order: score bonus, rare, percentage. A rate of 0.25 reads as
        // 25, and a rate of zero or less gives no mark.
        string? MarkOf(ItemUpdatedItem find) =>
            find == battle.score_reward ? LocalizationText.Get("AllCapsScoreBonus")
            : IsRare(find) ? LocalizationText.Get("battle.rare")
            : Array.Find(battle.item_gain_bonus_rates, bonus => bonus.item_type == find.type && bonus.item_id == find.id) is
            { rate: > 0 and var rate } ? LocalizationText.Format("events.bonus.percent", rate * 100)
            : null;
    }

    void SetupCast(IGameEventBattleResponse? response, bool isLost)
    {
        // The player's own units go first, as true sorts above false in descending order, and the
        // sort is stable. Owners other, me, other, me become me, me, other, other, and cast[0] is
        // the performer.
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

    void SetupOpponent(int strayId, bool hasWon)
    {
        // StarAmong gives 0 when it finds no opponent.
        if (strayId == 0 || !opponent.Node.ActiveSelf)
            return;
        if (hasWon)
            opponent.Setup(strayId);
        else
            opponent.SetupBreakMode(strayId);
    }
}
