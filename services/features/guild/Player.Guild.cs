namespace Korvane.Services;

public sealed partial class Player
{
    public List<Guild> Guilds { get => field ??= [.. Townsfolk.Guilds.Select(guild => guild.AtFirst())]; set; }
    public Membership Membership { get; set; } = new();

    /// <summary>The guilds at which the player has knocked, and when.</summary>
    public Dictionary<int, DateTimeOffset> Applications { get; init; } = [];

    /// <summary>The last day on which the townsfolk have seen to their guilds.</summary>
    public DateOnly GuildsTendedOn { get; set; }

    public Guild? Guild => GuildId == 0 ? null : Guilds.Find(guild => guild.Id == GuildId);

    /// <summary>The others in the player's guild.</summary>
    public IEnumerable<Townsperson> Mates => Guild?.People ?? [];

    public Guild? GuildOf(Townsperson person) => Guilds.Find(guild => guild.Roles.ContainsKey(person.Number));

    /// <summary>Refuses the call if the player has no guild, or a lesser role in it.</summary>
    public Guild OwnGuild(GuildMemberRoleType atLeast = GuildMemberRoleType.member)
    {
        var guild = Guild ?? throw new Refusal("Korvane.Guild.MemberNotFoundError");
        return Membership.Role <= atLeast ? guild : throw Refusal.Outdated($"Only a guild's {atLeast} may do that.");
    }

    public int Headcount(Guild guild) => guild.Roles.Count + (guild.Id == GuildId ? 1 : 0);

    public bool HasRoom(Guild guild) => Headcount(guild) < guild.LevelRow.MaxMemberNumber;

    public void Join(Guild guild, GuildMemberRoleType role, DateTimeOffset now)
    {
        GuildId = guild.Id;
        Membership = new()
        {
            Role = role,
            SeenLevel = guild.Level,
            SeenTreeLevels = Tables.FlowerStand.ToDictionary(tree => tree.Id, tree => guild.LevelOf(tree.Id)),
            BasketDay = now.GameDate.AddDays(-1),
            LastKnockAt = now,
        };
        Applications.Clear();
        Today.CatchSize = 0;
        AllHands.Join(this, now);
        TakeTheTreesKnacks();
    }

    /// <summary>A guild that nobody is left in closes.</summary>
    public void LeaveGuild()
    {
        Guilds.RemoveAll(guild => guild.Roles.Count == 0);
        (GuildId, Membership, Today.HasLeftAGuild) = (0, new(), true);
        Galley.Seats.Clear();
        // How that guild did is no news about the next one.
        Festival.LastSeason = new();
    }

    public void TakeTheTreesKnacks() =>
        Membership.KnackIds = [.. Guild?.ValuesOf(FlowerStandUnlockEffectType.guild_member_add_passive_skill) ?? []];
}
