namespace Pellox.Network.Models;

/// <summary>One player's team in the queue of a side.</summary>
public sealed record GvgBattleDeck(int StackId, string PlayerName, int Rank, GvgUnit[] Units)
{
    public int TotalBattlePoint => Units.Sum(unit => unit.TotalBattlePoint);
}

/// <summary>One side of a site's battle: the team that fights, and the queue.</summary>
public sealed class GvgBattleStatus
{
    readonly List<GvgBattleDeck> decks = [];

    public GuildMinimumGuildInfo? GuildInfo { get; private set; }
    public int StackId { get; private set; }
    public string PlayerName { get; private set; } = "";
    public GvgUnit[] Units { get; private set; } = [];
    public int ConsecutiveWins { get; private set; }
    public int StackCount { get; private set; }
    public IReadOnlyList<GvgBattleDeck> DeckList => decks;
    public int TotalBattlePoint => Units.Sum(unit => unit.TotalBattlePoint);

    /// <summary>A team is fighting.</summary>
    public bool IsExists => StackId > 0;

    /// <summary>The side keeps the guild that it was first given.</summary>
    public void UpdateGuildInfo(int guildId) =>
        GuildInfo ??= EntityRepository.Get<GvgEntity>()?.Guilds?.FirstWith(guild => guild.guild_id, guildId);

    public void UpdatePlayerUnit(int stackId, string playerName, GvgUnit[] units) =>
        (StackId, PlayerName, Units) = (stackId, playerName, units);

    public void UpdateStackCount(int stackCount) => StackCount = stackCount;

    public void UpdateConsecutiveWins(int winCount) => ConsecutiveWins = winCount;

    public void AddDeck(GvgBattleDeck deck)
    {
        if (!decks.Exists(held => held.StackId == deck.StackId))
            decks.Add(deck);
    }

    /// <summary>Adds those that are new, and puts the queue in order.</summary>
    public void AddDecks(GvgBattleDeck[] listed)
    {
        Array.ForEach(listed, AddDeck);
        decks.Sort((left, right) => left.StackId.CompareTo(right.StackId));
    }

    public void RemoveDeck(int stackId) => decks.RemoveAll(deck => deck.StackId == stackId);
}
