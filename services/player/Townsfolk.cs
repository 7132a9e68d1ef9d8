using System.Runtime.CompilerServices;

namespace Korvane.Services;

/// <summary>
/// The invented players and guilds with whom the player shares the town. They begin the same in every world; who is in which
/// guild by now is known to <see cref="Player.Guilds"/>.
/// </summary>
public static class Townsfolk
{
    public static IReadOnlyList<TownGuild> Guilds { get; } =
        [.. Sheets.Read("Guilds").Select(line => new TownGuild(line))];

    public static IReadOnlyList<Townsperson> People { get; } = [..
        from guild in Sheets.Read("Townsfolk").Index().GroupBy(row => row.Item.Whole("GuildId"))
        from member in guild.Index()
        let line = member.Item.Item
        let role = guild.Key == 0 ? 0 : Math.Min(member.Index + 1, Townsperson.Member)
        select new Townsperson(member.Item.Index + 1, line.Words("Name"), line.Whole("Rank"), guild.Key, role)];

    public static Townsperson? Find(string playerId) => People.FirstOrDefault(person => person.Id == playerId);

    /// <summary>Of the player, or of a townsperson as the player sees them. A record of zeros for somebody without a guild.</summary>
    public static GuildGuildBasicWithRole GuildOf(Player player) => player.Guild is { } guild
        ? new()
        {
            guild_id = guild.Id,
            name = guild.Name.In(player.Language),
            icon_id = guild.IconId,
            icon_background_id = guild.BackgroundId,
            role = (int)(Find(player.Id) is { } person ? guild.Roles.GetValueOrDefault(person.Number) : player.Membership.Role),
        }
        : new();
}

public sealed class TownGuild(Sheet.Line line)
{
    public int Id => line.Whole("Id");

    public Guild AtFirst() => new()
    {
        Id = Id,
        Name = line.Words("Name"),
        Motto = line.Words("Motto"),
        Message = line.Words("Message"),
        IconId = Id,
        BackgroundId = Id,
        InteractionPolicyId = line.Whole("Talk"),
        RaidPolicyId = line.Whole("Fishing"),
        AsksFirst = line.Whole("AsksFirst") == 1,
        LeastPresence = line.Whole("LeastPresence"),
        Exp = Tables.GuildLevel.First(row => row.Level == line.Whole("Level")).TotalNeededExp * 7 / 5,
        TreeExp = line.Ids("Trees").Index().ToDictionary(tree => tree.Index + 1, tree => (long)tree.Item),
        Roles = Townsfolk.People.Where(person => person.GuildId == Id)
            .ToDictionary(person => person.Number, person => (GuildMemberRoleType)person.Role),
    };
}

/// <param name="Role">1 leads the guild, 2 helps, 3 is a member, 0 has no guild.</param>
public sealed record Townsperson(int Number, Words Name, int Rank, int GuildId, int Role)
{
    public const int Member = 3;

    const int RankOfTheBest = 50;

    static readonly Words[] CardWords = [.. Sheets.Read("CardWords").Select(line => line.Words("Words"))];

    // Raising a troupe takes milliseconds, and rankings ask for everybody. New game data brings new troupes.
    static readonly ConditionalWeakTable<MasterDataManager, Dictionary<(int Number, int WorldId, LanguageType), Player>> Raised = [];

    public string Id => $"townsperson-{Number}";
    public int IconId => Icon.Id;

    public Profile Profile => new()
    {
        IconId = IconId,
        UnitId = Icon.SubUnitId,
        IconFrameId = 1 + Number % 3,
        FrameId = 1 + Number % 4,
        EmblemId = 1 + Number % 8,
        SubEmblemId = Rank > 25 ? 1 + (Number + 3) % 8 : 0,
    };

    ProfileIconData Icon => Tables.ProfileIcon[Number * 7 % Tables.ProfileIcon.Length];

    /// <summary>
    /// With a cast that fits their rank, to be described or fought like the player's own. It is not saved, but all calls of a day share
    /// it, so none may change it.
    /// </summary>
    public Player AsPlayer(Player viewer, DateTimeOffset now)
    {
        var (raised, key) = (Raised.GetOrCreateValue(Tables), (Number, viewer.WorldId, viewer.Language));
        if (!raised.TryGetValue(key, out var player) || player.StartedAt != StartedAt(now))
            player = raised[key] = Raise(viewer, now);
        player.SignedInAt = SignedInAt(now);
        (player.Guilds, player.GuildId) = (viewer.Guilds, viewer.GuildOf(this)?.Id ?? 0);
        return player;
    }

    DateTimeOffset StartedAt(DateTimeOffset now) => now.DayStart.AddDays(-2 * Rank);

    /// <summary>Within the hour, since each of them may talk, fish or pay a visit at any time.</summary>
    DateTimeOffset SignedInAt(DateTimeOffset now) => now.AddMinutes(-3 * (Number * 5 % 17));

    Player Raise(Player viewer, DateTimeOffset now)
    {
        var player = new Player
        {
            Id = Id,
            ShortId = 10_000_000 + 7919 * Number,
            WorldId = viewer.WorldId,
            Name = Name.In(viewer.Language),
            Language = viewer.Language,
            StartedAt = StartedAt(now),
            SignedInAt = SignedInAt(now),
            Profile = Profile,
        };
        player.Profile.Description = CardWords[Number % CardWords.Length].In(viewer.Language);
        player.Profile.Shown.is_pvp_ranking_display = Number % 5 != 0;
        // Even a player of the highest rank still has somebody to beat.
        Troupes.Raise(player, Rank, performers: 12, new Random(Number), hasFinestProps: Rank >= RankOfTheBest);
        Friendship.Backdate(new(player, now));
        // Beside the twelve who stayed, others have come and gone over the years.
        var strangers = Tables.SubUnitAvatar.DistinctBy(costume => costume.WearableSubUnitId)
            .ExceptBy(player.MetUnitIds, costume => costume.WearableSubUnitId);
        player.OpenedAvatarIds.UnionWith([.. strangers.Take(Rank / 2 + Number % 5).Select(costume => costume.Id)]);
        return player;
    }
}
