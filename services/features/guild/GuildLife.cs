/*
 * Makes up, whenever CatchUp is called, for what the townsfolk would have done since the last
 * time. First the guilds grow, then the player's waiting applications are answered, and then the
 * player's own guild gets its baskets and, if the player is admin, its newcomers. GuildsTendedOn,
 * BasketDay and LastKnockAt remember how far each part has come, so calling again soon repeats
 * nothing. Backdate sets those marks in the past for a player who starts with a history.
 */
namespace Korvane.Services;

/// <summary>What the townsfolk do in their guilds as time goes by.</summary>
static class GuildLife
{
    /// <summary>
    /// Caps the growth after a long absence: 45 days away count as 30.
    /// </summary>
    const int DaysMadeUp = 30;
    const int ExpPerMateAndDay = 25;
    const int TreeExpPerMateAndDay = 6;
    const int LongestQueue = 3;

    static readonly TimeSpan AnswerTime = TimeSpan.FromMinutes(2);
    static readonly TimeSpan KnockInterval = TimeSpan.FromMinutes(3);

    public static void CatchUp(Player player, DateTimeOffset now)
    {
        Tend(player, now.GameDate);
        // Must precede the guild check below: a player who is let in here gets today's baskets in
        // the same call, since Join sets BasketDay to yesterday.
        AnswerApplications(player, now);
        if (player.Guild is not { } guild)
            return;
        FillTheBasket(player, guild, now);
        if (player.Membership.Role == GuildMemberRoleType.admin)
            Knock(player, guild, now);
    }

    /// <summary>For a player who begins with a past: baskets wait, the Galley has a guest, and yesterday's catch has its prizes.</summary>
    public static void Backdate(Player player, GuildMemberRoleType role, DateTimeOffset now)
    {
        var guild = player.Guild!;
        // GuildId must already be set, as Guild is read from it. Joining three days back puts
        // BasketDay four days back, so the next FillTheBasket makes up its full three days. Join
        // replaces the Membership and clears the day's catch.
        player.Join(guild, role, now.AddDays(-Basket.Days));
        // LeaderOf looks for an admin among the townsfolk before it falls back to the player, so
        // the first of them takes the lower role.
        if (role == GuildMemberRoleType.admin)
            guild.Roles[guild.People.First().Number] = GuildMemberRoleType.sub_admin;
        var guest = player.Troupe.MaxBy(one => one.DrillLimits[0] - one.Drilled[0])!;
        player.Galley.Seats[0] = new() { PerformerId = guest.Id, Parameter = UnitParameterType.strength };
        player.Galley.StirredAt = now.AddHours(-2);
        player.BestCatch = BigCatch.UsualDamage(player.Rank);
        // Nine hours before the day's start falls on yesterday, and settling up to two days ago
        // leaves that catch open for its prizes.
        player.Catches.Add(new(now.DayStart.AddHours(-9), guild.Id, player.BestCatch));
        player.CatchesSettledUntil = now.GameDate.AddDays(-2);
        // Whoever fishes has used all but the latest of their Lines.
        if (player.Quantity(ItemType.consumable_item, BigCatch.LineId) is > 1 and var lines)
            new Ledger(player, now).Pay(Goods.Item(BigCatch.LineId, lines - 1));
    }

    /// <summary>The same for one townsperson on one day, however often it is asked.</summary>
    public static Random LuckOf(Townsperson person, DateOnly day, int matter) => new((day.DayNumber * 64 + person.Number) * 7919 + matter);

    /// <summary>
    /// Where periods overlap the highest Priority wins. FillTheBasket reads the Id of the result,
    /// so a row must cover the time asked for.
    /// </summary>
    public static GuildGiftData GiftAt(DateTimeOffset time) =>
        Tables.GuildGift.Where(row => time.IsWithin(row.StartAt, row.EndAt)).MaxBy(row => row.Priority)!;

    static void Tend(Player player, DateOnly today)
    {
        if (player.GuildsTendedOn >= today)
            return;
        // A player who was never tended starts at 0 days rather than at the full cap.
        var days = player.GuildsTendedOn == default ? 0 : Math.Min(today.DayNumber - player.GuildsTendedOn.DayNumber, DaysMadeUp);
        player.GuildsTendedOn = today;
        foreach (var guild in player.Guilds)
        {
            // Roles leaves out the player, so their own work is not counted here. Twenty townsfolk
            // over three days bring 3 * 20 * 25 = 1500 Exp, and 120 a day for the trees.
            guild.Exp += days * guild.Roles.Count * ExpPerMateAndDay;
            for (var day = 0; day < days; day++)
                guild.FeedTheNeediest(guild.Roles.Count * TreeExpPerMateAndDay);
        }
        // KnackIds is a kept copy, so it has to be taken again after the trees have been fed.
        player.TakeTheTreesKnacks();
    }

    static void AnswerApplications(Player player, DateTimeOffset now)
    {
        // ToList is needed because the loop removes entries and Join clears the whole dictionary.
        // The oldest application goes first.
        foreach (var (id, _) in player.Applications.Where(knock => now - knock.Value >= AnswerTime).OrderBy(knock => knock.Value).ToList())
        {
            // After a successful Join, Remove finds nothing for the later ids, so at most one
            // guild is joined. An application to a full or vanished guild is dropped.
            if (player.Applications.Remove(id) && player.Guilds.Find(guild => guild.Id == id) is { } guild && player.HasRoom(guild))
                player.Join(guild, GuildMemberRoleType.member, now);
        }
    }

    static void FillTheBasket(Player player, Guild guild, DateTimeOffset now)
    {
        var membership = player.Membership;
        membership.Baskets.RemoveAll(basket => basket.ExpiresAt < now);
        // With BasketDay two days ago this runs for daysAgo 1 and 0; on the same day it starts at
        // -1 and does nothing.
        for (var daysAgo = Math.Min(now.GameDate.DayNumber - membership.BasketDay.DayNumber, Basket.Days) - 1; daysAgo >= 0; daysAgo--)
        {
            var then = now.AddDays(-daysAgo);
            membership.BasketDay = then.GameDate;
            // Four mates in five give a basket. LuckOf has a fixed seed for the person and day, so
            // the choice comes out the same if asked again.
            foreach (var mate in guild.People.Where(mate => LuckOf(mate, then.GameDate, matter: 1).Next(5) > 0))
            {
                // Past days skip the BasketsFrom check and leave no mark there. For today, Add
                // returns false for a mate who has already given.
                if (daysAgo > 0 || player.Today.BasketsFrom.Add(mate.Number))
                    membership.Baskets.Add(new(player.NextId(), mate.Number, GiftAt(then).Id, then.EndOfDays(Basket.Days)));
            }
        }
    }

    static void Knock(Player player, Guild guild, DateTimeOffset now)
    {
        var membership = player.Membership;
        // Ten minutes with one person waiting gives the smaller of 3.33 and 2, so two may come. A
        // full queue gives 0 and leaves LastKnockAt alone, as does a wait under three minutes, so
        // short visits add up.
        var due = (int)Math.Min((now - membership.LastKnockAt) / KnockInterval, LongestQueue - membership.Knocking.Count);
        if (due <= 0)
            return;
        membership.LastKnockAt = now;
        var comers = Townsfolk.People
            .Where(person => player.GuildOf(person) is null && !player.HasBlocked(person.Id))
            .ExceptBy(membership.Knocking.Concat(player.Today.TurnedAway), person => person.Number)
            .Where(person => guild.LeastPresence == 0 || person.AsPlayer(player, now).Presence >= guild.LeastPresence);
        // ToList settles who comes before Welcome is called, because the query above reads the
        // guilds' Roles. Room is checked anew for each arrival; those who only knock need none
        // until Accept.
        foreach (var person in comers.Take(due).ToList())
        {
            if (guild.AsksFirst)
                membership.Knocking.Add(person.Number);
            else if (player.HasRoom(guild))
                guild.Welcome(person.Number, now);
        }
    }
}
