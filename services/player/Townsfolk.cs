using System.Runtime.CompilerServices;

namespace Korvane.Services;

/// <summary>
/// The invented players and guilds with whom the player shares the town. They are the same in every world and on every day.
/// </summary>
public static class Townsfolk
{
    public static IReadOnlyList<TownGuild> Guilds { get; } =
        [.. Sheets.Read("Guilds")
            .Select(line => new TownGuild(line.Whole("Id"), line.Whole("Level"), line.Words("Name"), line.Words("Motto")))];

    public static IReadOnlyList<Townsperson> People { get; } = [..
        from guild in Sheets.Read("Townsfolk").Index().GroupBy(row => row.Item.Whole("GuildId"))
        from member in guild.Index()
        let line = member.Item.Item
        let role = guild.Key == 0 ? 0 : Math.Min(member.Index + 1, Townsperson.Member)
        select new Townsperson(member.Item.Index + 1, line.Words("Name"), line.Whole("Rank"), guild.Key, role)];

    public static Townsperson? Find(string playerId) => People.FirstOrDefault(person => person.Id == playerId);

    /// <summary>A record of zeros for a player without a guild.</summary>
    public static GuildGuildBasicWithRole GuildOf(Player player) => Guilds.FirstOrDefault(guild => guild.Id == player.GuildId) is { } guild
        ? new()
        {
            guild_id = guild.Id,
            name = guild.Name.In(player.Language),
            icon_id = guild.Id,
            icon_background_id = guild.Id,
            role = Find(player.Id)?.Role ?? Townsperson.Member,
        }
        : new();

    /// <summary>The player among them.</summary>
    public static GuildGuildMemberDetail[] GuildMembers(Player player, DateTimeOffset now) =>
        player.GuildId == 0 ? [] : GuildMembers(player.GuildId, player, now);

    public static GuildGuildMemberDetail[] GuildMembers(int guildId, Player viewer, DateTimeOffset now) => [..
        People.Where(person => person.GuildId == guildId).Select(person => person.AsPlayer(viewer, now))
            .Concat(viewer.GuildId == guildId ? [viewer] : [])
            .Select((member, index) => new GuildGuildMemberDetail
            {
                id = index + 1,
                player_id = member.Id,
                world_id = member.WorldId,
                name = member.Name,
                rank = member.Rank,
                role = GuildOf(member).role,
                current_stage_id = Math.Max(1, member.ClearedScene),
                deck_total_battle_point = member.Presence,
                emblem_id = member.Profile.EmblemId,
                profile_icon_id = member.Profile.IconId,
                profile_icon_frame_id = member.Profile.IconFrameId,
                last_loggedin_at = member.SignedInAt.ToISOString(),
            })];
}

/// <summary>Its id is also that of its icon and the icon's background.</summary>
public sealed record TownGuild(int Id, int Level, Words Name, Words Motto);

/// <param name="Role">1 leads the guild, 2 helps, 3 is a member, 0 has no guild.</param>
public sealed record Townsperson(int Number, Words Name, int Rank, int GuildId, int Role)
{
    public const int Member = 3;

    static readonly Words[] CardWords = [.. Sheets.Read("CardWords").Select(line => line.Words("Words"))];

    // Raising a troupe takes milliseconds, and rankings ask for everybody. New game data brings new troupes.
    static readonly ConditionalWeakTable<MasterDataManager, Dictionary<(int Number, int WorldId, LanguageType), Player>> Raised = [];

    public string Id => $"townsperson-{Number}";
    public int IconId => 101 + Number * 7 % 40;
    
    public Profile Profile => new()
    {
        IconId = IconId,
        UnitId = IconId,
        IconFrameId = 1 + Number % 3,
        FrameId = 1 + Number % 4,
        EmblemId = 1 + Number % 8,
        SubEmblemId = Rank > 25 ? 1 + (Number + 3) % 8 : 0,
    };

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
        return player;
    }

    DateTimeOffset StartedAt(DateTimeOffset now) => now.DayStart.AddDays(-2 * Rank);

    DateTimeOffset SignedInAt(DateTimeOffset now) => now.AddMinutes(-Math.Pow(Number * 5 % 17, 3));

    Player Raise(Player viewer, DateTimeOffset now)
    {
        var player = new Player
        {
            Id = Id,
            ShortId = 10_000_000 + 7919 * Number,
            WorldId = viewer.WorldId,
            Name = Name.In(viewer.Language),
            Language = viewer.Language,
            GuildId = GuildId,
            StartedAt = StartedAt(now),
            SignedInAt = SignedInAt(now),
            Profile = Profile,
        };
        player.Profile.Description = CardWords[Number % CardWords.Length].In(viewer.Language);
        player.Profile.Shown.is_pvp_ranking_display = Number % 5 != 0;
        Troupes.Raise(player, Rank, performers: 12, new Random(Number));
        return player;
    }
}
