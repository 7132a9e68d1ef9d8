namespace Korvane.Services;

/// <summary>What the player has in their present guild, and loses on leaving it.</summary>
public sealed class Membership
{
    public GuildMemberRoleType Role { get; set; } = GuildMemberRoleType.member;

    /// <summary>What the trees give to every performer. It is kept, since it is asked for each of them.</summary>
    public int[] KnackIds { get; set; } = [];

    public int SeenLevel { get; set; }
    public Dictionary<int, int> SeenTreeLevels { get; init; } = [];
    public List<Basket> Baskets { get; init; } = [];

    /// <summary>The last day whose baskets have come.</summary>
    public DateOnly BasketDay { get; set; }

    /// <summary>The numbers of the townsfolk who wait to be let in.</summary>
    public List<int> Knocking { get; init; } = [];

    public DateTimeOffset LastKnockAt { get; set; }

    /// <summary>In All Hands. Nobody takes a place in a guild that they have only just joined.</summary>
    public bool HasCarried { get; set; }
}

/// <param name="From">A townsperson's number.</param>
public sealed record Basket(int Id, int From, int GiftId, DateTimeOffset ExpiresAt)
{
    /// <summary>For which it waits.</summary>
    public const int Days = 3;
}

public sealed partial class Today
{
    public bool HasLeftAGuild { get; set; }
    public bool HasAnsweredGuildRollCall { get; set; }
    public bool HasInvitedToGuild { get; set; }
    public int LampsHung { get; set; }
    public HashSet<int> SharedWith { get; init; } = [];

    /// <summary>Whoever has given a basket today gives no other, even if the player leaves and comes back.</summary>
    public HashSet<int> BasketsFrom { get; init; } = [];

    /// <summary>Those who were declined or expelled do not knock again the same day.</summary>
    public HashSet<int> TurnedAway { get; init; } = [];
}
