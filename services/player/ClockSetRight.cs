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

        // Neither lasts a day.
        foreach (var performer in player.Troupe.Where(performer => performer.Duets.RestsUntil > now.AddDays(1)))
            performer.Duets.RestsUntil = now;
        foreach (var progress in player.Season.Events.Values.Where(progress => progress.Wind.EndsAt > now.AddDays(1)))
            progress.Wind.EndsAt = now;

        foreach (var find in player.LuckyFinds)
            find.MadeAt = Earlier(find.MadeAt, now);
        foreach (var id in player.Applications.Keys.ToList())
            player.Applications[id] = Earlier(player.Applications[id], now);
        foreach (var guild in player.Guilds)
            guild.FoundedAt = Earlier(guild.FoundedAt, now);
        foreach (var tries in player.Season.EventTries.Values)
            tries.Since = Earlier(tries.Since, now);
        foreach (var night in player.Season.Events.Values.Select(progress => progress.Night).OfType<Night>())
            night.StartedAt = Earlier(night.StartedAt, now);
        foreach (var card in player.AuditionCards.Values.Concat(player.Season.AuditionCards.Values))
            card.CountsUntil = Earlier(card.CountsUntil, GachaTerm.NextWeek(now));
    }

    static T Earlier<T>(T one, T other)
        where T : struct, IComparable<T> => one.CompareTo(other) < 0 ? one : other;
}
