namespace Korvane.Services;

/// <summary>How performers join a troupe, and troupes that look as if somebody had played for them.</summary>
static class Troupes
{
    const int FlairBilling = 3;

    /// <summary>Pays their stubs. The founders come with a plain weapon, coat and charm.</summary>
    public static Performer Invite(Ledger ledger, int unitId, Random dice)
    {
        ledger.Pay(Goods.Stubs(Tables.SubUnit.Row(unitId).Id, Performer.Costumes(unitId)[0].RequiredFragment));
        var performer = ledger.Player.Welcome(unitId, ledger.Now);
        if (ledger.Player.Lineups.Count == 0)
            Dress(ledger.Player, performer, level: 1, polish: 0, dice);
        return performer;
    }

    /// <summary>Brings a player to the rank, with the scene and the troupe that go with it.</summary>
    /// <param name="hasFinestProps">The cast wears the best that can be found, each with a star.</param>
    public static void Raise(Player player, int rank, int performers, Random dice, bool hasFinestProps = false)
    {
        player.Exp = Tables.PlayerRank.Where(row => row.Rank <= rank).Sum(row => row.DiffFromPrevExp)
            + (Tables.PlayerRank.FirstWith(row => row.Rank, rank + 1)?.DiffFromPrevExp ?? 0) * 3 / 5;
        player.Evolutions = Tables.PlayerRank.First(row => row.Rank == rank).EvolutionCount;
        player.ClearedScene = Math.Min(rank * 7 / 5, Tables.ProduceStage.Length);

        // Two are left to be met, unless there is room for everybody several times.
        var kinds = Tables.SubUnit.Select(unit => unit.Id).Except(player.MetUnitIds).ToArray();
        kinds = performers > 2 * kinds.Length ? [.. kinds, .. player.MetUnitIds] : kinds[..^2];
        if (performers < kinds.Length)
            dice.Shuffle(kinds);
        for (var index = 0; player.Troupe.Count < performers; index++)
            player.Welcome(kinds[index % kinds.Length], player.StartedAt.AddHours(index));

        player.Props.Clear();
        foreach (var (index, performer) in player.Troupe.Index())
        {
            var isCast = index < player.LineupSize;
            Grow(player, performer, rank / 36.0 * (isCast ? 0.9 + 0.1 * dice.NextDouble() : 0.6 * dice.NextDouble()), dice);
            if (index < 2 * player.LineupSize)
                Dress(player, performer, Props.LevelIn(player.ClearedScene), isCast ? rank - dice.Next(3) : 0, dice,
                    isFinest: isCast && hasFinestProps);
        }
        CastTheStrongest(player, Math.Min(3, player.LineupCount));
    }

    /// <summary>Somebody who belongs to no troupe, grown by a share of what is possible.</summary>
    public static Performer Seasoned(int id, int unitId, double share, DateTimeOffset now, Random dice)
    {
        var performer = Performer.Newcomer(id, unitId, now);
        Grow(new() { SignedInAt = now }, performer, share, dice);
        return performer;
    }

    /// <summary>The first cast gets the strongest, the second the next best, and so on, while there is anybody left.</summary>
    public static void CastTheStrongest(Player player, int lineups)
    {
        var waiting = player.Troupe.OrderByDescending(player.PresenceOf).ToList();
        for (var number = 1; number <= lineups && waiting.Count > 0; number++)
        {
            var cast = waiting.DistinctBy(performer => performer.UnitId).Take(player.LineupSize).ToList();
            player.Lineups[number] = Lineup.Blank(number, player.Language);
            cast.ConvertAll(performer => performer.Id).CopyTo(player.Lineups[number].Places);
            waiting.RemoveAll(cast.Contains);
        }
        if (lineups > 1 && waiting.Find(performer => performer.Billing > 0) is { } linked)
            player.Lineups[1].LinkedIds = [linked.Id];
    }

    static void Grow(Player player, Performer performer, double share, Random dice)
    {
        share = Math.Min(share, 1);
        var costumes = Performer.Costumes(performer.UnitId);
        var opened = costumes[..(1 + (int)(share * (costumes.Length - 0.5)))];
        player.OpenedAvatarIds.UnionWith(opened.Select(costume => costume.Id));
        performer.AvatarId = opened[^1].Id;
        performer.Billing = Math.Min((int)(share * 5.5), opened[^1].RaritySetting!.MaxBreakthroughCount);
        performer.LessonPoints = performer.Lessons.Last(row => row.StarLevel <= 1 + share * 59).TotalLessonPoint;
        performer.SongLevel = 1 + (int)(share * share * 4);
        performer.Talent = performer.Billing < FlairBilling ? UnitTalentType.normal : (UnitTalentType)dice.Next(1, 5);
        performer.Drilled = [.. performer.Drilled.Zip(performer.DrillLimits, (start, limit) => Math.Max(start, (int)(limit * share)))];
        SingSomeDuets(performer, player.SignedInAt);
    }

    /// <summary>The Knacks of Billing and of past Duets, and here and there a partner whose voice is resting or spent.</summary>
    static void SingSomeDuets(Performer performer, DateTimeOffset now)
    {
        var (dice, duets) = (new Random(performer.Id), performer.Duets);
        for (var billing = FlairBilling + 1; billing <= performer.Billing; billing++)
            performer.DrawWhatBillingBrings(billing, dice);
        if (performer.Billing >= CommonSettingType.unit_breed_breakthrough_count.ToValue())
        {
            duets.Level = performer.SongLevel;
            duets.KnacksTaught = performer.TryLearn(performer.LearntKnackIds, performer.Unit.GetLotteryPassiveSkill(), dice) ? 1 : 0;
        }
        if (performer.Billing > 0 && performer.Id % 4 == 0)
            duets.TimesPartnered = dice.Pick(Tables.BreedCoolDown[1..]).BreededCount;
        if (performer.Billing > 0 && performer.Id % 8 == 0)
            duets.RestsUntil = now.AddMinutes(dice.Next(100, 400));
    }

    static void Dress(Player player, Performer performer, int level, int polish, Random dice, bool isFinest = false)
    {
        foreach (var (index, slot) in performer.Slots.Index())
        {
            var kind = dice.Pick(Array.FindAll(Props.Ordinary, kind => Props.Suits(kind, performer, slot)));
            var grade = level == 1 ? EquipmentGradeType.d_grade
                : isFinest ? EquipmentGradeType.s_grade
                : (EquipmentGradeType)dice.Next(2, 6);
            var prop = player.Keep(Props.Make(kind, level, grade, dice, stars: isFinest ? 1 : 0));
            (prop.player_sub_unit_id, prop.equipped_index) = (performer.Id, index + 1);
            prop.PolishTo(Math.Max(polish, 0));
        }
    }
}
