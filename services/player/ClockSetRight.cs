namespace Korvane.Services;

/// <summary>
/// The computer's clock was ahead, and is right again. Whatever was done meanwhile counts as done just now: nothing need wait until the
/// calendar has caught up with it, and no time pays twice.
/// </summary>
static class ClockSetRight
{
    public static void TurnBack(Player player, DateTimeOffset now)
    {
        var today = now.GameDate;
        player.StartedAt = Earlier(player.StartedAt, now);
        player.ReturnedAt = player.ReturnedAt > now ? null : player.ReturnedAt;
        player.HomeRewardTakenAt = player.HomeRewardTakenAt > now ? null : player.HomeRewardTakenAt;
        player.ClearedAt = player.ClearedAt > now ? now : player.ClearedAt;
        player.CatchesSettledUntil = Earlier(player.CatchesSettledUntil, today.AddDays(-1));
        player.GuildsTendedOn = Earlier(player.GuildsTendedOn, today);
        player.Membership.BasketDay = Earlier(player.Membership.BasketDay, today);
        player.Membership.LastKnockAt = Earlier(player.Membership.LastKnockAt, now);
        player.Galley.StirredAt = Earlier(player.Galley.StirredAt, now);
        player.Busking.GatheredAt = Earlier(player.Busking.GatheredAt, now);
        player.Duels.PaidOn = Earlier(player.Duels.PaidOn, today);
        player.Duels.CaughtUpTo = Earlier(player.Duels.CaughtUpTo, now);
        player.Cup.CaughtUpTo = Earlier(player.Cup.CaughtUpTo, now);
        new TwilightCup(player, now).TurnBack();
        new LampRound(player, now).TurnBack();
        Post.TurnBack(player, now);

        foreach (var performer in player.Troupe)
        {
            performer.JoinedAt = Earlier(performer.JoinedAt, now);
            // No rest lasts a day.
            if (performer.Duets.RestsUntil > now.AddDays(1))
                performer.Duets.RestsUntil = now;
        }
        foreach (var find in player.LuckyFinds)
            find.MadeAt = Earlier(find.MadeAt, now);
        foreach (var id in player.Applications.Keys.ToList())
            player.Applications[id] = Earlier(player.Applications[id], now);
        foreach (var guild in player.Guilds)
            guild.FoundedAt = Earlier(guild.FoundedAt, now);
        TurnBack(player.AuditionCards.Values, now);
        // One that lies ahead may have been seen on a later day than the one on which it comes back.
        foreach (var season in player.OtherSeasons.Append(player.Season))
            TurnBack(season, now);
    }

    static void TurnBack(Season season, DateTimeOffset now)
    {
        TurnBack(season.AuditionCards.Values, now);
        foreach (var tries in season.EventTries.Values)
            tries.Since = Earlier(tries.Since, now);
        foreach (var progress in season.Events.Values)
        {
            progress.Night?.StartedAt = Earlier(progress.Night.StartedAt, now);
            // No wind lasts a day.
            if (progress.Wind.EndsAt > now.AddDays(1))
                progress.Wind.EndsAt = now;
        }
    }

    static void TurnBack(IEnumerable<AuditionCard> cards, DateTimeOffset now)
    {
        foreach (var card in cards)
            card.CountsUntil = Earlier(card.CountsUntil, GachaTerm.NextWeek(now));
    }

    static T Earlier<T>(T one, T other)
        where T : struct, IComparable<T> => one.CompareTo(other) < 0 ? one : other;
}
