/*
 * Runs a raid boss that is scored by damage: the standing, the fight alone, and what a fight
 * changes and answers. Prepare sets the laps and moves the jackpot, Settle turns the damage into
 * points and prizes, and Answer copies the outcome into the response. Settle hands its points and
 * prizes to Answer through two instance fields, so Answer has to find the same kind object after
 * Settle has run. Lasting records sit in EventProgress, and the player is ranked from them against
 * scores worked out for the townsfolk.
 */
namespace Korvane.Services;

/// <summary>
/// The raid boss: it gets up again after every 100%, and what counts is the damage. Fights together fill the jackpot, fights alone
/// set the record.
/// </summary>
sealed class DeepSeaGuest : EventKind
{
    const int ReliefsADay = 3;
    const int JackpotGauges = 2;
    const int JackpotAFight = 40;
    const int DropUpAGauge = 50;
    const int TownsfolkPointsADay = 300;

    /// <summary>
    /// Left by Settle for Answer, which reaches them through fight.Engagement.Kind. A relief leaves
    /// Settle before they are set.
    /// </summary>
    int points;
    ItemUpdatedItem[] pointPrizes = [];

    public static long PointsOf(Engagement boss, Townsperson person, DateTimeOffset? at = null) =>
        boss.ScoreOf(person, TownsfolkPointsADay, at);

    /// <summary>A townsperson's best damage alone. It grows with the square of the rank, as a troupe's strength does.</summary>
    public static long DamageOf(Engagement boss, Townsperson person)
    {
        var row = (RaidBossData)boss.Row;
        if (!row.HasSingleMode || boss.Call.Now < row.SingleModeStartAt)
            return 0;
        // One lap is the HP of all the opponents together. Rank 9 gives a factor of 1, rank 18 a
        // factor of 4, and the Number spreads people of one rank between 0.8 and 1.2. Number 5
        // gives 65 % 17 = 14, so 0.8 + 0.35 = 1.15, which at rank 18 makes 4.6 laps. No dice are
        // used, so the ranking does not jump between calls.
        var lap = boss.RaidQuest(row.SingleQuestId).OpponentsAt(level: 0).Fighters.Sum(guest => (long)guest.Stats.max_hp);
        return (long)(lap * Math.Pow(person.Rank / 9.0, 2) * (0.8 + person.Number * 13 % 17 / 40.0));
    }

    /// <summary>0 until the player has scored.</summary>
    public static int RankOf(long score, Func<Townsperson, long> scoreOf) =>
        score == 0 ? 0 : 1 + Townsfolk.People.Count(person => scoreOf(person) > score);

    public static bool CanRelieve(Player player) => player.Today.Reliefs < ReliefsADay;

    /// <summary>
    /// Does not call Open, so a listed boss that is shut can still be looked at. Standing then
    /// counts no rooms.
    /// </summary>
    public static GameEventRaidBossTopResponse Top(GameEventRaidBossTopRequest request, Call call) =>
        Engagement.Listed(call).FirstOrDefault(one => one.Type == RaidType.raid_boss && one.Id == request.raid_boss_id) is { } boss
            ? Standing(boss)
            : throw new Refusal("Korvane.GameEvent.RaidNotActiveError");

    public static GameEventRaidBossRoomSingleStartResponse StartAlone(GameEventRaidBossRoomSingleStartRequest request, Call call)
    {
        var boss = Engagement.Of(call, RaidType.raid_boss, request.raid_boss_id).Open();
        var (row, progress) = ((RaidBossData)boss.Row, boss.Progress);
        if (!row.HasSingleMode || call.Now < row.SingleModeStartAt)
            throw new Refusal("Korvane.GameEvent.RaidNotOpenError");
        var fight = new EventFight(boss, boss.RaidQuest(row.SingleQuestId)).Play();
        // Kept before the record is raised, because GivePassed pays for the borderlines between
        // the old record and the new one. Only whole laps count: 250% is 2. Without a new record
        // both ends are equal and no borderline lies between them.
        var lapsBefore = progress.BestLapsAlone;
        progress.BestLapsAlone = Math.Max(lapsBefore, fight.DamageRate / 100);
        progress.BestDamageAlone = Math.Max(progress.BestDamageAlone, fight.Damage.Values.Sum());
        // Settle does not touch BestDamageAlone, so the place by damage must be promised after the
        // record is raised here.
        GuestRankingHandlers.PromisePrizes(boss);
        var track = row.DamageRewardGroups.Select(group => (group.Borderline, group.Rewards.Cast<IReward>()));
        return Answer(fight, new GameEventRaidBossRoomSingleStartResponse
        {
            damage_updated_items = call.Ledger.GivePassed(track, lapsBefore, progress.BestLapsAlone),
            single_max_damage = progress.BestDamageAlone,
            single_damage_rank = RankOf(progress.BestDamageAlone, person => DamageOf(boss, person)),
            single_damage_reward_received_borderline = progress.BestLapsAlone,
        });
    }

    public static TResponse Answer<TRequest, TResponse>(EventFight fight, GameEventRaidBossBattleResponse<TRequest, TResponse> response)
        where TRequest : IRequest<TRequest, TResponse>
        where TResponse : IResponse<TRequest, TResponse>
    {
        // The standing is taken after the fight, so it includes what Settle has added.
        var (kind, standing) = ((DeepSeaGuest)fight.Engagement.Kind, Standing(fight.Engagement));
        (response.battle_result, response.challenge_count) = (fight.Result, standing.challenge_count);
        (response.damage_rate, response.hp_max_rate) = (fight.DamageRate, 100 * fight.Laps);
        (response.add_raid_point, response.point_updated_items) = (kind.points, kind.pointPrizes);
        (response.add_coop_point, response.total_coop_point) = (fight.Troupes.Count - 1, standing.coop_point);
        (response.total_raid_point, response.coop_rank, response.max_damage) =
            (standing.raid_point, standing.coop_rank, standing.max_damage);
        (response.is_relievable, response.recruiting_room_count) = (standing.is_relievable, standing.recruiting_room_count);
        response.jackpot = HasJackpot(fight) ? JackpotAt(fight.Engagement.Progress.Jackpot) : new();
        response.damage_ranking_players =
            [.. fight.Troupes.Select(troupe => Seats.Rank(troupe, fight.Damage.GetValueOrDefault(troupe.Id)))];
        // The compiler sees no conversion from the shared base to TResponse, hence the step
        // through object. It holds as long as the response passed in is itself a TResponse.
        return (TResponse)(object)response;
    }

    public override bool Admits(Player player) => player.HasOpened(GameEventConstants.RaidBossLockKey);

    public override void Describe(Engagement engagement, GameEventRaidInfo info) =>
        info.raid_boss = new() { has_coop = engagement.IsRecruiting, raid_point = (int)engagement.Progress.Points };

    public override void Prepare(EventFight fight)
    {
        var progress = fight.Engagement.Progress;
        (fight.Laps, fight.CountsDamage) = (Math.Max(1, ((RaidBossData)fight.Engagement.Row).DamageRewardGroups.Length), true);
        if (!HasJackpot(fight))
            return;
        // Grows before the fight, so the fight that fills a gauge already profits from it. From 0
        // it goes 40, 80, 120, 160, 200; the remainder by 200 then drops the full gauges, and the
        // next fight starts at 40 again.
        progress.Jackpot = progress.Jackpot % (100 * JackpotGauges) + JackpotAFight;
        fight.PresentBonusRate = JackpotAt(progress.Jackpot).drop_up_rate / 100f;
    }

    public override void Settle(EventFight fight)
    {
        var (row, progress, call) = ((RaidBossData)fight.Engagement.Row, fight.Engagement.Progress, fight.Engagement.Call);
        // Counted before the relief check, so helping out earns these too. A fight alone adds 0.
        progress.CoopPoints += fight.Troupes.Count - 1;
        if (fight.IsRelief)
        {
            call.Player.Today.Reliefs++;
            return;
        }
        // The fight alone has its own record, which StartAlone keeps. A player without an entry in
        // Damage counts as 0.
        if (fight.Quest.Id != row.SingleQuestId)
            progress.BestDamage = Math.Max(progress.BestDamage, fight.Damage.GetValueOrDefault(call.Player.Id));
        // Cut to a whole number once, at the end: a quantity of 100 at 250% with a bonus of 0.5
        // gives 375.
        points = (int)(row.Point100PerDamageItemQuantity * fight.DamageRate / 100.0 * (1 + fight.Result.point_memoria_bonus_rate));
        call.Ledger.Give(new Goods(row.PointItemType, row.PointItemId, points));
        // Taken before Score gives the prizes of the track, which are answered apart through
        // pointPrizes.
        fight.Result.drop_items = Joined(fight.Result.drop_items, call.Ledger.TakeChanges());
        var track = Tables.RaidBossPointRewardGroup.Where(group => group.RaidBossId == row.Id)
            .Select(group => (group.Borderline, group.Rewards.Cast<IReward>()));
        pointPrizes = progress.Score(points, call.Ledger, track);
        GuestRankingHandlers.PromisePrizes(fight.Engagement);
    }

    /// <summary>
    /// Prepare and Answer both ask this, so a gauge is shown just when the fight has moved it.
    /// </summary>
    static bool HasJackpot(EventFight fight) => fight.Troupes.Count > 1 && !fight.IsRelief;

    static GameEventRaidBossJackpot JackpotAt(int rate) => new()
    {
        enabled = true,
        gauge_rate = rate,
        drop_up_rate = rate / 100 * DropUpAGauge,
        gauge_progress_list = [.. Enumerable.Range(0, JackpotGauges).Select(gauge => Math.Clamp(rate - 100 * gauge, 0, 100))
            .Select(progress => new GameEventRaidBossJackpotGaugeProgress { progress = progress, is_max = progress == 100 })],
    };

    /// <summary>One row for each item, from its first total to its last.</summary>
    static ItemUpdatedItem[] Joined(ItemUpdatedItem[] earlier, ItemUpdatedItem[] later) =>
        [.. earlier.Concat(later).GroupBy(item => (item.type, item.id)).Select(rows =>
        {
            // Changes the row passed in. It relies on earlier coming before later and on GroupBy
            // keeping that order: with totals of 12 and then 15, the first row stays and now ends
            // at 15.
            rows.First().after_quantity = rows.Last().after_quantity;
            return rows.First();
        })];

    static GameEventRaidBossTopResponse Standing(Engagement boss)
    {
        var progress = boss.Progress;
        return new()
        {
            challenge_count = boss.Tries.ToRecord(),
            is_relievable = CanRelieve(boss.Call.Player),
            recruiting_room_count = boss.IsOpen ? TownRooms.For(boss, ((RaidBossData)boss.Row).QuestId).Count() : 0,
            raid_point = (int)progress.Points,
            coop_point = progress.CoopPoints,
            coop_rank = RankOf(progress.Points, person => PointsOf(boss, person)),
            max_damage = progress.BestDamage,
            single_max_damage = progress.BestDamageAlone,
            single_damage_rank = RankOf(progress.BestDamageAlone, person => DamageOf(boss, person)),
            single_damage_reward_received_borderline = progress.BestLapsAlone,
        };
    }
}

public sealed partial class EventProgress
{
    /// <summary>
    /// One for each other troupe in a fight, reliefs included.
    /// </summary>
    public int CoopPoints { get; set; }

    /// <summary>In percent of one gauge.</summary>
    public int Jackpot { get; set; }

    /// <summary>
    /// The player's own share in one fight, whereas BestDamageAlone sums the whole fight.
    /// </summary>
    public long BestDamage { get; set; }
    public long BestDamageAlone { get; set; }
    /// <summary>
    /// Also marks how far the solo prizes have been given, so lowering it would let them be given
    /// twice.
    /// </summary>
    public int BestLapsAlone { get; set; }
}

public sealed partial class Today
{
    /// <summary>How often the player has lent a hand without a try.</summary>
    public int Reliefs { get; set; }
}
