namespace Korvane.Services;

public sealed partial class Player
{
    public Dictionary<ChatType, ChatLog> ChatLogs { get; init; } = [];
}

/// <summary>What has been said in one channel. Of the townsfolk's talk only the beginnings are kept; the sheet has the rest.</summary>
public sealed class ChatLog
{
    /// <summary>Whose channel it is, if it is a guild's.</summary>
    public int GuildId { get; init; }

    public List<Conversation> Conversations { get; init; } = [];

    /// <summary>The player's, and the answers to them, which are written at once and dated ahead.</summary>
    public List<ChatPost> Posts { get; init; } = [];
}

/// <param name="Speakers">In a guild, its townsfolk at that time. What they said stays theirs, whoever comes or goes later.</param>
public sealed record Conversation(int Topic, DateTimeOffset BeganAt, int[]? Speakers = null);

/// <param name="Who">A townsperson's number, 0 for the player, or the negated id of the guild that invites.</param>
public sealed record ChatPost(int Who, DateTimeOffset At, string Text, int StampId, ChatRaidInfo? Room = null);
